using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
        launch.Drop(Fat, SKRectI.Create(360, 655, 880, 170)).Says(Line(24)).Sounds(HouseSounds.WaterDrop)
            .Plays(0.6f, clip => clip.Appear(shine)).Started.Calls(script.BG4KneifandCanHasDroped);
        launch.Drop(BreadKnife, SKRectI.Create(280, 390, 300, 200)).Later().Says(Line(25)).Sounds(HouseSounds.Cloth).Hides(rope)
            .ThenNext();
        launch.Drop(Crank, SKRectI.Create(60, 480, 280, 300)).Later().Says(Line(26)).Sounds(HouseSounds.GearTurns)
            .Plays(0.5f, clip => clip.Appear(crank)).Hides(noCrank).Shows(onTheWinch).ThenNext();
        var rolls = hull.Object.Box!.Offset + new Vector2(1150, -60);
        launch.Click(crank).Later().Sounds(DesertSounds.Winch)
            .Plays(2.2f, clip => clip.Spin(crank, -1080, ease: Ease.InQuad)
                .Move(hull, rolls, 0.4f, ease: Ease.InQuad))
            .Hides(boat, onSlip, noBoat).Shows(boatAtJetty, boatBehindMotor).ThenCloses(0.1f)
            .Completed.Calls(cutScenes.BoatRollsDown);
        for (var i = 1; i < RiverBoat.Knots; i++)
            Cut(i);
        script.CapandKneiefHasDroped.Hides([covered, cover, .. tied, .. knots]).Shows(bare, lastRope);

        void Cut(int knot) =>
            launch.Drop(BreadKnife, SKRectI.Create(440 + knot * 255, 230, 250, 420)).Says(Line(23)).Sounds(HouseSounds.Cloth)
                .Plays(0.6f,
                    clip => clip.Shift(knots[knot], 0, -70, ease: Ease.InQuad)
                        .Vanish(knots[knot], 0.2f))
                .Hides(tied[knot]).Started.Calls(script.BG4KneifandCanHasDroped);
    }
}

/// <summary>A winch with an empty square, dry rollers, and knots like fists. The slip leads down to the right.</summary>
internal sealed class BoatOnSlip() : CloseUp(DesertLight.Evening)
{
    /// <summary>The square that the crank turns.</summary>
    public static readonly SKPoint Winch = new(196, 600);

    private static readonly BoatOnSlip View = new();
    public static Painting Ground { get; } = View.Background("boat-on-slip-close-up");
    public static Painting Boat { get; } = View.Part("slip-boat");
    public static Painting SlipWinch { get; } = View.Part("slip-winch");
    public static Painting Shine { get; } = View.Part("slip-shine");
    public static Painting Rope { get; } = View.Part("slip-rope");
    public static Painting Cover { get; } = View.Part("slip-cover");
    public static Painting[] Knots { get; } = [.. Enumerable.Range(0, RiverBoat.Knots).Select(i => View.Part($"slip-knot-{i}"))];
    public static Painting Crank { get; } = View.Part("slip-crank");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(170, 130, 168), new(236, 186, 166), new(250, 216, 176));
            using (var towers = Paths.Parse("M-10 470L30 190L120 150L170 -10L420 -10L450 170L540 240L580 470ZM860 470"
                + "L890 250L960 200L990 20L1150 -10L1200 180L1280 240L1280 470Z"))
                p.Blend(towers, new SKPoint(0, 0), new SKPoint(0, 470), new(196, 124, 120), new(160, 100, 116));
            p.Blend(new SKRect(0, 460, 1260, 860), new(214, 168, 146), new(150, 106, 120));
            using (var shade = Paths.Parse("M60 800L1280 830L1280 880L-20 880Z"))
                p.SoftFill(shade, new SKColor(84, 46, 96).Fade(0.4f), 20);
            p.Line(-20, 730, 1280, 800, new(84, 52, 66), 44);
            p.Line(-20, 722, 1280, 792, Material.Oak.Color.Lit(0.1f), 29);
            // It holds the boat, and is seen once that leaves.
            p.Line(Paths.Parse("M260 560Q700 590 1280 640"), Material.Steel.Color.Lit(-0.1f), 9);
            for (var i = 0; i < 5; i++)
                DesertThings.Roller(p, FirstRoller.X + i * RollerStep.X, FirstRoller.Y + i * RollerStep.Y, 34);
        });
        s.Apart("slip-boat", p => Put(p, RiverBoat.Bare));
        s.Apart("slip-winch", p =>
        {
            p.Form("M60 470C70 440 300 440 310 470L330 770L40 770Z", Material.Iron.Of(new(126, 94, 108)), 8, 12);
            p.Form(Paths.Rect(20, 750, 330, 34), Material.Oak.Lit(-0.1f), 6);
            p.Ball(Winch.X, Winch.Y, 84, Material.Steel);
            using (var drum = Paths.Circle(Winch.X, Winch.Y, 62))
                p.Sink(drum, 5);
            p.Fill(Paths.Rect(Winch.X - 24, Winch.Y - 24, 48, 48), Tone.Shade, 5);
        });
        s.Apart("slip-shine", p =>
        {
            for (var i = 0; i < 5; i++)
            {
                var (x, y) = (FirstRoller.X + i * RollerStep.X, FirstRoller.Y + i * RollerStep.Y);
                p.SoftLine(Paths.Parse($"M{x - 24} {y - 6}C{x - 20} {y - 24} {x - 4} {y - 30} {x + 14} {y - 26}"),
                    new SKColor(255, 250, 222), 13, 3);
                p.Ball(x + 6, y + 40, 8, new(new(250, 236, 190), Grain.None));
            }
        });
        s.Apart("slip-rope", p =>
        {
            p.Strand("M476 566C430 480 340 490 262 576", new(206, 156, 96), 25);
            p.Ball(396, 512, 40, new(new(214, 164, 102), Grain.Cloth));
            p.Strand("M424 496C408 536 378 536 366 498", new(190, 140, 84), 15);
        });
        s.Apart("slip-cover", p => Put(p, RiverBoat.UnderCanvas.Only(RiverBoat.Knots)));
        for (var i = 0; i < RiverBoat.Knots; i++)
        {
            var knot = i;
            s.Apart($"slip-knot-{i}", p => Put(p, RiverBoat.Covered.Only(knot)));
        }
        // Its socket sits on the square.
        s.Apart("slip-crank", p => p.PutAt(DesertThings.Crank, Winch.X, Winch.Y, 12.5f, Footing.Free));
    }

    private static void Put(Painter p, Sculpture boat) => RiverBoat.Put(p, boat, 830, 690, 8.9f, 3);

    private static readonly SKPoint FirstRoller = new(410, 703), RollerStep = new(200, 10.5f);
}
