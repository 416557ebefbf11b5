/*
 * Wires up the folding bed of the cabin and models the close-up of the empty lamp socket beside
 * it. AtBed starts with the bed down and the folded bed and the ladder hidden; dropping the
 * glowing ball into the socket's close-up swaps them. BedSocket supplies the two pictures for that
 * close-up, the ground and the ball, from one set.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtBed()
    {
        var (down, up) = (cabin.Part(CabinRoom.BedDown).Says(Line(73)), cabin.Part(CabinRoom.BedUp).Hidden());
        var curtain = cabin.Area("curtain", 1548, 318, 230, 280).Says(Line(112));
        var panel = cabin.Area("panel behind the bed", 1570, 405, 185, 155).Says(Line(21));
        var table = AtCourseTable();
        // Two steps in a row: the folded bed uncovers the ladder, and the ladder in turn uncovers
        // the course table behind it.
        var ladder = cabin.Collectable(Ladder, CabinRoom.Ladder).Hidden();
        ladder.Shows(table);

        var socket = ZoomShot(18, cabin.Area("socket of the bed", 1404, 438, 84, 84), BedSocket.Ground);
        var ball = socket.Part(BedSocket.Ball).Hidden();
        // The glass ball gets a refusal of its own. On the right ball, the things that belong to
        // the lowered bed go together, and the ball in the room's own picture takes over from the
        // one in the close-up.
        var fold = StepsIn(20, socket).Drop(GlowingBall, BedSocket.Ball).Says(Line(20)).Refuses(Line(103), GlassBall)
            .Sounds(ShipSounds.BedFolds)
            .Plays(1.4f, clip => clip.Appear(ball, until: 0.3f))
            .Hides(socket, down, curtain, panel).Shows(up, ladder, cabin.Part(CabinRoom.BallInItsSocket).Hidden()).ThenCloses();
        fold.Completed.Says(Line(48));
    }
}

/// <summary>A lamp's socket without a lamp, at the head of a bed.</summary>
internal sealed class BedSocket() : SmallSet(ShipLight.Cabin, centimetre: 14, above: 8, far: 150)
{
    /// <summary>
    /// Has to stay above Ground and Ball: static initialisers run from top to bottom, and both need
    /// View.
    /// </summary>
    private static readonly BedSocket View = new();
    public static Painting Ground { get; } = View.Background("bed-socket");
    public static Painting Ball { get; } = View.Part("bed-socket-ball");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Nine planks, 17 apart and 16.8 wide, which leaves a seam of 0.2.
            for (var i = -4; i <= 4; i++)
                c.Block(Material.Painted.Of(new(216, 198, 176)) with { Carved = 1 }, new(i * 17, -6, -24), new(16.8f, 90, 4), 0.7f);
        });
        set.Shape(c =>
        {
            using (c.At(0, -4, -10, 0, 90))
            {
                c.Turned(Material.Brass, "M12.4 12L17 12L17 3L18.4 1L17.6 -1.4L14.6 -2.4L13 -2.4L12.4 -1Z", 0.5f);
                c.Turned(ClayPlates.Matt(ShipLight.Petrol.Color.Lit(0.2f)), "M17 12L23 12L23 4L22 3L17 3Z", 0.5f);
            }
            c.LampCup(0, -4, -9);
            // Six screws, 60 degrees apart, on a circle of 20.4, within the petrol ring that
            // reaches from 17 to 23.
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                c.Screw(sin * 20.4f, -4 + cos * 20.4f, -13.6f, 1.3f);
            }
            c.Pipe(Material.Brass.Lit(-0.1f), 1.3f, new(20, -4, -9), new(32, -4, -9), new(32, -40, -9));
            c.Bend(Material.Brass, 0.8f, 0.8f, 0, new(-34, -40, -4), new(-34, -12, -3));       // the bed hangs on its chains
            // Each link is turned by 90 degrees against the last; at 4.4 apart and 5 high they
            // overlap like a chain.
            for (var i = 0; i < 7; i++)
                using (c.At(-34, -36 + i * 4.4f, -4, i % 2 * 90))
                    c.Ring(Material.Brass, default, 1.9f, 0.6f);
        });
        set.Shape(c =>
        {
            SKColor[] cloths = [new(206, 108, 122), new(238, 214, 180), new(122, 94, 146), new(94, 142, 148), new(222, 160, 92)];
            // The factors 3 and 2 keep neighbours different: the back row starts with cloths 0, 3,
            // 1 and the front row with 2, 0, 3.
            for (var i = 0; i < 7; i++)
                for (var row = 0; row < 2; row++)
                    c.Ball(Material.Linen.Of(cloths[(i * 3 + row * 2) % 5]),
                        new(i * 15 - 45, 26 + row * 0.6f, 8 + row * 13), new Vector3(9.4f, 5, 8.6f));
            var linen = Material.Linen.Of(new(206, 218, 230));
            c.Block(linen, new(4, 18, 2), new(42, 12, 11), 5.4f);          // a pillow has four ears
            foreach (var x in new[] { -16f, 24 })
                c.Ball(linen, new(x, 12.6f, 2), 2, join: 2.6f);
            foreach (var x in new[] { -8f, 4, 16 })
                c.Blossom(Material.Linen.Of(new(96, 126, 180)), Material.Brass, c.Skin(new(x, 17.6f, 2), Vector3.UnitZ), 2);
        });
        // The same point as the lamp cup above, so the ball sits in it. The name has to match the
        // one that Ball asks for.
        set.Apart("bed-socket-ball", ShipThings.GlowingBall.Sculpture!, 0, -4, -9, scale: 2.4f);
    }
}
