/*
 * Plays the scene at the station door in two clips on one animator. The first brings the caller up
 * to the keeper and opens a conversation; the second, called polite, waits until it is played by
 * name, shuts the door, opens it again and calls the script. Story does that playing when the
 * conversation is over, which is why IDoNotAsk returns the animator beside the film. HouseDoor
 * models the wall, the hall behind it, the door leaf and the figures, and the film swaps parts
 * that stand in the same place.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>An answer that was no question. The door falls shut, and opens again by itself: the lock is Father's, it is polite.</summary>
    private (SceneObject Film, Animator Plays) IDoNotAsk()
    {
        // The length belongs to the arrival alone. The conversation is called at 2.4, a little
        // before the clip runs out.
        var (stage, clip) = CutScene(HouseDoor.Ground, 2.6f);
        var keeper = stage.Part(HouseDoor.Maltrave);
        // Both leaves begin hidden, so the film opens on an open doorway with the keeper in it.
        var (shut, ajar) = (stage.Part(HouseDoor.Shut).Hidden(), stage.Part(HouseDoor.Ajar).Hidden());
        var (asks, blinks) = (stage.Part(HouseDoor.Dorric), stage.Part(HouseDoor.DorricBlinks).Hidden());
        // He is put 260 to the side at time 0 and walks back to his modelled place from 0.5 to
        // 1.9; the three footsteps fall inside that walk.
        clip.Shift(asks, -260, 0, 0, 0).Shift(asks, 0, 0, 0.5f, 1.9f, Ease.OutQuad).At(0.6f, Sound(HouseSounds.Footstep1).Play).At(1, Sound(HouseSounds.Footstep2).Play).At(1.4f, Sound(HouseSounds.Footstep1).Play)
            .At(2.4f, Dialogues.PlayDialogue, AskedAtTheDoor);
        var film = stage.Object.Get<Animator>()!;
        // The leaf is shown at 0.2 and the keeper hidden at 0.3, so he vanishes behind a door that
        // is already there. Shut gives way to ajar at one moment, 1.7, between the sound of the
        // lock and that of the hinge, and the doorway is not left empty. Black is full at 3.3 and
        // cleared at 3.4, when the script takes over.
        film.Clip("polite", 3.4f).Hide(keeper, 0.3f).Show(shut, 0.2f).At(0.2f, Sound(HouseSounds.DoorShut).Play).Hide(asks, 0.25f).Show(blinks, 0.25f)
            .Hide(shut, 1.7f).Show(ajar, 1.7f).At(1.6f, Sound(HouseSounds.LockOpens).Play).At(1.75f, Sound(HouseSounds.DoorOpen).Play).Fade(Black, 1, 2.8f, 3.3f).Fade(Black, 0, 3.4f, 3.4f).At(3.4f, script.OnStartingCutsceneEnded);
        return (stage.Object, film);
    }
}

/// <summary>Tall a white coat and a dark cap against green light, before it a head like an explosion.</summary>
internal sealed class HouseDoor() : WideSet(centimetre: 3.9f, above: 2, far: 560)
{
    /// <summary>
    /// DoorX is the middle of the doorway. Wall, frame, leaf, keeper and hall are measured from it,
    /// so the door moves as a whole; the caller's place, at -86, is not.
    /// </summary>
    private const float Floor = 112, DoorX = 34;

    /// <summary>
    /// Has to be initialised before the paintings below, which call it while the class is being set
    /// up.
    /// </summary>
    private static readonly HouseDoor View = new();
    public static Painting Ground { get; } = View.Background("door-of-the-station");
    public static Painting Ajar { get; } = View.Part("station-door-ajar");
    public static Painting Shut { get; } = View.Part("station-door-shut");
    public static Painting Maltrave { get; } = View.Part("maltrave-in-his-door");
    public static Painting Dorric { get; } = View.Part("dorric-has-read-it");
    public static Painting DorricBlinks { get; } = View.Part("dorric-before-a-door");

    protected override Finish Finish { get; } = new(new SKColor(14, 20, 70), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(108, 124, 176), new(86, 90, 140));
        // The same green as the ball lamp in Hall and the glow in Air. A new colour for the
        // study's light has to be given in these three places.
        s.Lamp(1110, 420, 120, new(130, 255, 190), 0.9f, reach: 760, size: 90);
        s.Lamp(300, 120, 700, new(255, 206, 140), 0.75f, reach: 1200, size: 120);
        s.OnBack(p => p.Fill(Whole, new(16, 20, 62)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            for (var row = 0; row < 14; row++)                                                 // the dome begins here
                for (var i = 0; i < 11; i++)
                {
                    // A stone is 55 wide with a joint of 1, and odd rows are pushed along by half
                    // a step, 28. Stone 5 of row 0 runs from -28 to 27, in row 1 from 0 to 55.
                    var (from, to) = ((i - 5.5f) * 56 + row % 2 * 28f, (i - 4.5f) * 56 + row % 2 * 28f - 1);
                    // Rows 11 to 13 lie above the lintel and run through unbroken; the lower
                    // eleven leave the doorway open.
                    if (row > 10)
                        Stone(i, row, from, to);
                    else
                    {
                        // One stone is offered twice, as what is left of it to the left of the
                        // opening and to the right. With the opening from -28 to 96, stone 7 of
                        // row 0 (84 to 139) gives a negative width on the left and 96 to 139 on
                        // the right, a piece of 43.
                        Stone(i, row, from, MathF.Min(to, DoorX - 62));        // cut to the frame
                        Stone(i, row, MathF.Max(from, DoorX + 62), to);
                    }
                }
            // A darker slab behind the joints. Its face is at -38, ten behind the stones, and it
            // starts 69 from the middle of the door, hidden by the frame and clear of the opening.
            foreach (var side in AnimalParts.Sides)
                c.Block(StoryClay.Stone.Lit(-0.14f), new(DoorX + side * 230, Floor - 150, -44), new(322, 316, 12), 1);
            // The tiles are 16 high and centred 8 below Floor, which puts their upper side exactly
            // on it. Odd rows are shifted by 36, half a tile.
            for (var z = 0; z < 5; z++)
                for (var i = 0; i < 9; i++)
                    c.Block(StoryClay.Stone.Lit((i * 3 + z * 5) % 5 * 0.03f + 0.02f) with { IsMatt = true }, new((i - 4) * 72 + z % 2 * 36, Floor + 8, -20 + z * 52), new(71, 16, 51), 2);
            c.Block(Makings.Brass.Lit(-0.1f), new(DoorX, Floor + 1, -22), new(140, 6, 40), 2);
            foreach (var side in AnimalParts.Sides)
                c.Block(Makings.Brass.Lit(-0.14f), new(DoorX + side * 66, Floor - 116, -30), new(14, 236, 30), 3);
            c.Block(Makings.Brass.Lit(-0.1f), new(DoorX, Floor - 238, -30), new(146, 18, 32), 3);
            Hall(c);
            c.Raise(Makings.Brass, "48", new(DoorX + 96, Floor - 176, -26), 22, 2);

            void Stone(int i, int row, float from, float to)
            {
                // Drops the empty and negative widths that the cutting yields, and slivers up to 6
                // as well.
                if (to - from > 6)
                    c.Block(StoryClay.Stone.Lit((i * 5 + row * 3) % 7 * 0.025f - 0.08f), new((from + to) / 2, Floor - 11 - row * 22, -40), new(to - from, 21.2f, 24), 2.4f);
            }
        });
        // The leaf is modelled from its hinge, at x = 0, so the turn of 24 swings it open about
        // that edge. The shut one differs in nothing but the missing turn.
        set.Apart("station-door-ajar", Leaf, DoorX - 59, Floor - 2, -26, 24);
        set.Apart("station-door-shut", Leaf, DoorX - 59, Floor - 2, -26);
        set.Apart("maltrave-in-his-door", Puppets.Maltrave.In(Pose.Standing with { LeftHand = new(-8, -88, -16), RightHand = new(9, -86, -17), Look = -24, Nod = 10, Face = Feeling.Stern }), DoorX + 6, Floor - 3, -34, -10);
        // Both figures of the caller stand on one spot and differ in hands, head, face and a turn
        // of 6, so swapping them reads as a start and not as a step. Recipe gets the finished pose
        // and puts the sheet in his hand.
        set.Apart("dorric-has-read-it", Puppets.DorricWith(rat: false).In(Pose.Standing with { LeftHand = new(-12, -110, 24), RightHand = new(20, -118, 26), Grip = 0.2f, Look = 14, Nod = -10, Face = Feeling.Worried }, StoryClay.Recipe), -86, Floor, 40, 62);
        set.Apart("dorric-before-a-door", Puppets.DorricWith(rat: false).In(Pose.Standing with { LeftHand = new(-12, -104, 22), RightHand = new(14, -106, 24), Grip = 0.2f, Look = 10, Face = Feeling.Surprised }, StoryClay.Recipe), -86, Floor, 40, 56);
    }

    /// <summary>Behind him his study begins: panels, a shelf, and one green lamp.</summary>
    private static void Hall(Clay c)
    {
        for (var i = 0; i < 6; i++)
            c.Block(StoryClay.Green.Lit(i % 2 * 0.04f - 0.34f), new(DoorX + i * 40 - 100, Floor - 116, -104), new(39, 260, 6), 2);
        c.Block(Makings.Walnut, new(DoorX, Floor - 150, -92), new(150, 4, 18), 1);
        // Whole-number division sets the bottles in pairs: i / 2 is 0, 0, 1, 1, which gives -56,
        // -36, 22 and 42 from the middle. The keeper, at 6, stands in the gap. The remainder makes
        // them 24, 31, 29 and 27 tall.
        foreach (var (i, colour) in new SKColor[] { new(92, 150, 214), new(226, 170, 84), new(120, 200, 170), new(196, 110, 130) }.Index())
            using (c.At(DoorX + i * 20 - 56 + i / 2 * 38, Floor - 152, -90))
                c.Turned(new(colour, Grain.None, 1, 0, 0.8f), FormattableString.Invariant($"M0 0L7 0L7 -{12 + i * 7 % 9}L3 -{18 + i * 7 % 9}L3 -{24 + i * 7 % 9}L0 -{24 + i * 7 % 9}Z"), 0.8f);
        // The rod ends at -214, inside the ball, whose top is at -216, so no gap shows between
        // them.
        c.Rod(Makings.Brass, 0.9f, 0.9f, 0, new(DoorX + 44, Floor - 250, -86), new(DoorX + 44, Floor - 214, -86));
        c.Ball(new(new(130, 255, 190), Grain.None) { Glow = 0.7f }, new(DoorX + 44, Floor - 208, -86), 8);
    }

    /// <summary>Iron, with Father's swallow on its lock.</summary>
    private static Sculpture Leaf { get; } = new(c =>
    {
        // The plate reaches from 0.5 to 117.5, which leaves the hinge edge at the origin for the
        // turn given in Build.
        c.Block(LabClay.Plate.Lit(-0.2f), new(59, -114, 0), new(117, 226, 8), 3);
        foreach (var y in new[] { -196f, -114, -32 })
            for (var i = 0; i < 7; i++)
                c.Ball(LabClay.Plate, new(10 + i * 16.4f, y, 4), new System.Numerics.Vector3(2.4f, 2.4f, 1.4f));
        // The lock plate's face is at 5.5; the swallow and the dark spot below sit at 5.6, just
        // proud of it, or the brass would cover them.
        c.Block(Makings.Brass, new(98, -100, 4), new(24, 40, 3), 3);
        using (c.At(98, -110, 5.6f, scale: 0.9f))
            c.Swallow(LabClay.Soot);
        c.Ball(LabClay.Soot, new(98, -90, 5.6f), new System.Numerics.Vector3(2.6f, 3.4f, 0.8f));
    });

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(1110, 500, 420, new(130, 255, 190), 0.2f));
}
