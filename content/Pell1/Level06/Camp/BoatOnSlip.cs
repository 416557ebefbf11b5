using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtBoat()
    {
        var onSlip = camp.Group("boat on its slip");
        var bare = onSlip.Part(CampRoom.BareBoat).Hidden();
        var covered = onSlip.Part(CampRoom.CoveredBoat);
        var tied = CampRoom.KnotsOnTheBoat.Select(onSlip.Part).ToArray();
        var onTheWinch = camp.Part(CampRoom.CrankOnTheWinch).Hidden();

        var boat = ZoomShot(24, camp.Area("boat", 838, 600, 500, 180), BoatOnSlip.Ground);
        var launch = StepsIn(16, boat);
        var slip = boat.Framed("slip");
        var hull = slip.Part(BoatOnSlip.Boat);
        slip.Part(BoatOnSlip.SlipWinch);
        var shine = slip.Part(BoatOnSlip.Shine).Hidden();
        var rope = slip.Group("rope");
        var lastRope = rope.Part(BoatOnSlip.Rope).Hidden();
        var cover = slip.Part(BoatOnSlip.Cover);
        var knots = BoatOnSlip.Knots.Select(slip.Part).ToArray();
        var crank = slip.Part(BoatOnSlip.Crank).Hidden();
        TurnsAbout(crank, BoatOnSlip.Crank, BoatOnSlip.Winch);
        var noCrank = boat.Area("winch without a crank", 20, 450, 310, 330).Says(Line(26));
        Cut(0);
        launch.Drop(Fat, SKRectI.Create(390, 600, 860, 220)).Says(Line(24)).Sounds(HouseSounds.WaterDrop)
            .Plays(0.6f, clip => clip.Appear(shine)).Started.Calls(script.BG4KneifandCanHasDroped);
        launch.Drop(BreadKnife, SKRectI.Create(170, 460, 260, 220)).Later().Says(Line(25)).Sounds(HouseSounds.Cloth).Hides(rope)
            .ThenNext();
        launch.Drop(Crank, SKRectI.Create(60, 480, 280, 300)).Later().Says(Line(26)).Sounds(HouseSounds.GearTurns)
            .Plays(0.5f, clip => clip.Appear(crank)).Hides(noCrank).Shows(onTheWinch).ThenNext();
        var rolls = hull.Object.Box!.Offset + new Vector2(1150, -60);
        launch.Click(crank).Later().Says("Pell_L6_TurnCrank").Sounds(DesertSounds.Winch)
            .Plays(2.2f, clip => clip.Spin(crank, -1080, ease: Ease.InQuad)
                .Move(hull, rolls, 0.4f, ease: Ease.InQuad))
            .Hides(boat, onSlip, noBoat).Shows(boatAtJetty, boatBehindMotor).ThenCloses(0.1f)
            .Completed.Calls(cutScenes.BoatRollsDown);
        for (var i = 1; i < RiverBoat.Knots; i++)
            Cut(i);
        script.CapandKneiefHasDroped.Hides([covered, cover, .. tied, .. knots]).Shows(bare, lastRope);

        void Cut(int knot)
        {
            var cut = launch.Drop(BreadKnife, SKRectI.Create(450 + knot * 228, 370, 228, 350)).Says(Line(23)).Sounds(HouseSounds.Cloth)
                .Plays(0.6f,
                    clip => clip.Shift(knots[knot], 0, -70, ease: Ease.InQuad)
                        .Vanish(knots[knot], 0.2f))
                .Hides(tied[knot]);
            cut.Started.Calls(script.BG4KneifandCanHasDroped);
            cut.Completed.Calls(script.CutNextKnot);
        }
    }
}

/// <summary>A winch with an empty square, dry rollers, and tight knots. The slip leads down to the right.</summary>
internal sealed class BoatOnSlip() : SmallSet(DesertLight.Evening, centimetre: 7.7f, above: 13, far: 330)
{
    private const float Keel = 26;

    /// <summary>The square that the crank turns.</summary>
    public static readonly SKPoint Winch = new(204, 595);

    private static readonly BoatOnSlip View = new();
    public static Painting Ground { get; } = View.Background("boat-on-slip-close-up");
    public static Painting Boat { get; } = View.Part("slip-boat");
    public static Painting SlipWinch { get; } = View.Part("slip-winch");
    public static Painting Shine { get; } = View.Part("slip-shine");
    public static Painting Rope { get; } = View.Part("slip-rope");
    public static Painting Cover { get; } = View.Part("slip-cover");
    public static Painting[] Knots { get; } = [.. Enumerable.Range(0, RiverBoat.Knots).Select(i => View.Part($"slip-knot-{i}"))];
    public static Painting Crank { get; } = View.Part("slip-crank");

    protected override void Behind(Painter p)
    {
        DesertLand.Far(p, CampRoom.Ground, -1190, -507, 1.75f);
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Material sand = new(new(206, 142, 116), Grain.Stone, 1.3f);
            c.Block(sand, new(0, Keel + 27, 0), new(260, 24, 120), 2);
            c.Rubble(new(176, 110, 96), new(-58, Keel + 15, 34), 16, 9);
            c.Rubble(new(176, 110, 96), new(70, Keel + 15, 36), 22, 12);
            c.Rod(MachineParts.Straw, 0.9f, 0.9f, 0, new(-50, 16, -6), new(-38, 10, -2));
        });
        set.Put(RiverBoat.Slip, 22, Keel + 2, 0);
        set.Apart("slip-boat", new Sculpture(RiverBoat.Body), 22, Keel, 0);
        set.Apart("slip-winch", RiverBoat.Winch, -53, 17, 12);
        set.Apart("slip-shine", new Sculpture(c =>
        {
            var fat = new Material(new(246, 196, 84), Grain.None, 1, 0, 0.9f);          // a yellow coat round each roller
            for (var i = 0; i < 8; i++)
                c.Rod(fat, 3.3f, 3.3f, 0, new(-48 + i * 21, 2.6f, -8), new(-48 + i * 21, 2.6f, 8.6f));
        }), 22, Keel + 2, 0);
        set.Apart("slip-rope", new Sculpture(c =>
        {
            var rope = MachineParts.Straw.Of(new(206, 156, 92)) with { Grain = Grain.Cloth };
            c.Bend(rope, 1.3f, 1.3f, 0, new(-57, -14, 4), new(-62, -6, 10), new(-70, -4, 12), new(-76, -9, 10));
            using (c.At(-64, -5.6f, 10.6f, 90))
                RiverBoat.Turns(c, rope);
        }), 22, Keel, 0);
        set.Apart("slip-cover", new Sculpture(RiverBoat.Canvas), 22, Keel, 0);
        for (var i = 0; i < RiverBoat.Knots; i++)
        {
            var knot = i;
            set.Apart($"slip-knot-{i}", new Sculpture(c => RiverBoat.Tied(c, knot)), 22, Keel, 0);
        }
        set.Moves("slip-crank", DesertThings.Crank, -53, 17, 18, scale: 1.2f);
    }
}
