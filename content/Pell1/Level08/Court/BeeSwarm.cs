/*
 * Drives the bees away from the lever and draws the close-up in which this happens. Swarm wires
 * two drops that have to come in order, first the hat and then the smoker; the second clears the
 * bees both near and far and closes the view. When that is done, the clip built by SingleFile
 * plays in the court. The BeeSwarm class supplies the ground and the three parts that the clips
 * show, move and hide.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Swarm()
    {
        var pear = court.Part(CourtRoom.SwarmFar);
        var view = ZoomShot(16, court.Area("swarm", 1126, 344, 134, 234), BeeSwarm.Ground);
        var smoke = StepsIn(11, view, inOrder: true);
        var bees = view.Part(BeeSwarm.SwarmBees);
        var cloud = view.Part(BeeSwarm.SwarmSmoke).Hidden();
        var veil = view.Part(BeeSwarm.SwarmVeil).Hidden();
        var hanging = SKRectI.Create(400, 120, 500, 670);
        smoke.Drop(Hat, hanging).Says(Line(29)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Appear(veil));
        // Within 2.2 seconds the smoke comes up by 0.8, then the bees start to drift and shrink,
        // and from 1.5 they fade. Hiding pear along with view keeps the far picture of the court
        // in step with the close-up.
        var gone = smoke.Drop(Smoker, hanging).Says(Line(30)).SaysFirst(Line(29)).Sounds(GardenSounds.Hum)
            .Plays(2.2f, clip => clip.Appear(cloud, 0.1f, 0.8f)
                .Shift(bees, 760, 340, 0.8f, ease: Ease.InQuad)
                .Scale(bees, new Vector2(0.5f), 0.8f).Vanish(bees, 1.5f))
            .Hides(view, pear).ThenCloses(0.2f);
        beesLeave = gone;
        gone.Started.Calls(script.Bg2AfterBottleFireAnimToDragLiver);
        // SingleFile runs here, while the scene is set up, and only its Play waits for the end of
        // the step. The bees and their clip therefore exist, hidden, from the start.
        gone.Completed.Says("Pell_L8_Queue").Calls(SingleFile().Play, "leave");
    }

    /// <summary>The bees fly off over the wall, one behind the other.</summary>
    private Animator SingleFile()
    {
        const int Bees = 18;
        var file = court.Group("bees in single file").Object.Add<Animator>();
        // Long enough for the last bee: it starts at 0.4 + 17 * 0.2 = 3.8 and is gone 2.3 later,
        // at 6.1, while the clip lasts 6.6.
        var clip = file.Clip("leave", Bees * 0.2f + 3);
        for (var i = 0; i < Bees; i++)
        {
            var bee = new Place(this, file.Object).Part(CourtRoom.BeeOnItsWay).Hidden();
            // Targets are counted from where the bee was placed, and each leg begins at the moment
            // the one before it ends. Bee 0 flies from 0.4 to 1.1, to 1.7 and to 2.7, fading over
            // the last 0.3.
            var (from, starts) = (bee.Object.Box!.Offset, 0.4f + i * 0.2f);
            clip.Appear(bee, starts, starts + 0.1f)
                .Move(bee, from + new Vector2(150, 96), starts, starts + 0.7f, Ease.Linear)
                .Move(bee, from + new Vector2(330, 90), starts + 0.7f, starts + 1.3f, Ease.Linear)
                .Move(bee, from + new Vector2(620, 330), starts + 1.3f, starts + 2.3f, Ease.Linear)
                .Vanish(bee, starts + 2, starts + 2.3f);
        }
        return file;
    }
}

/// <summary>Bees hang on the lever's arm like a brown pear.</summary>
internal sealed class BeeSwarm() : CourtNear(14, 4)
{
    /// <summary>
    /// Must stay above the paintings: static fields are set in the order of the text, and those
    /// below already call View.
    /// </summary>
    private static readonly BeeSwarm View = new();
    public static Painting Ground { get; } = View.Background("bee-swarm-close-up");
    public static Painting SwarmBees { get; } = View.Part("swarm-bees");
    public static Painting SwarmSmoke { get; } = View.Part("swarm-smoke");
    public static Painting SwarmVeil { get; } = View.Part("swarm-veil");

    protected override void Behind(Painter p) => p.Blend(Whole, new SKColor(168, 196, 214), new(224, 228, 222), new(224, 228, 222));

    protected override void Build(Set set) => set.Shape(c =>
    {
        c.Block(White, new(0, 25, -10), new(130, 64, 10), 0.6f);
        for (var i = 0; i < 8; i++)
            c.Block(Stone.Lit(i * 3 % 4 * 0.05f - 0.2f), new(-49 + i * 14, -8.6f, -8), new(13.6f, 4.4f, 18), 1.4f);
        var iron = Material.Iron.Lit(0.14f);
        c.Bend(iron, 1.6f, 1.6f, 0, new(-52, -22, 0), new(-8, -22, 0), new(-1, -21, 0), new(1.4f, -16, 0), new(1.4f, 40, 0));
        // The turn of 90 makes the rings face along the arm, so that they go round it.
        foreach (var x in new[] { -34f, -12 })
            using (c.At(x, -22, 0, 90))
                c.Ring(iron.Lit(0.1f), default, 1.9f, 0.6f);
    });

    protected override void Air(Scenery s)
    {
        s.OnBack(p => p.PutAt(CourtThings.BlossomBranch, 1130, 150, 8, Footing.Free));
        s.Apart("swarm-bees", OrchardThings.Swarm);
        s.Apart("swarm-smoke", p =>
        {
            var dice = p.Dice(Whole);
            for (var i = 0; i < 26; i++)
                using (var puff = Paths.Circle(dice.Between(160, 960), dice.Between(160, 740), dice.Between(60, 150)))
                    p.SoftFill(puff, new SKColor(236, 238, 240).Fade(0.4f), 40);
        });
        s.Apart("swarm-veil", p =>
        {
            p.Fill(Whole, new SKColor(210, 216, 220).Fade(0.12f));
            // Two sets of lines lean against each other to make the net. Each shifts 400 sideways
            // on its way down, so i starts far left of the picture and ends right of it; otherwise
            // corners would stay without net. The brim comes last and covers the upper ends.
            for (var i = -30; i < 46; i++)
            {
                p.Line(i * 30, -10, i * 30 + 400, 870, new SKColor(60, 70, 84).Fade(0.24f), 2);
                p.Line(i * 30 + 400, -10, i * 30, 870, new SKColor(60, 70, 84).Fade(0.24f), 2);
            }
            p.Form("M-20 -20L1280 -20L1280 60C900 120 360 120 -20 60Z", new(new(232, 196, 116), Grain.Cloth), 9, 14);
        });
    }
}
