/*
 * Builds the crawl through the air shaft and paints the view it takes place in. CrawlPastTheEye
 * wires the steps: a flap opens the shaft, then three clicks lead on, and a toy car has to be
 * wound up between the second and the third. ItTurnsRound runs the loop in which the eye blocks
 * the way from time to time, and ItLikesCars plays the distraction. BehindTheEye supplies the
 * paintings; its factor Nearer ties the spacing of the painted seams to the growth of the eye with
 * each crawl, and its point Eye is the pivot for all turning.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>
    /// Grandmother's footsteps: she crawls while it looks away. Whoever moves under its eye is only a draught. Right before it that helps no
    /// more: it wants to see something, and gets a toy car.
    /// </summary>
    private void CrawlPastTheEye()
    {
        var open = control.Part(ControlRoom.ShaftOpen).Hidden();
        // The way in starts hidden, and the flap step below is what shows it.
        var shaft = ZoomShot(32, LeadsOn(control.Area("into the shaft", ShaftPlace), 0).Hidden(), BehindTheEye.Ground).Stays();
        shaft.Greets("Pell_L7_EyeFromBehind");
        var card = control.Part(ControlRoom.CardOnTheDesk).Says("Pell_L7_CardStays").Hidden();
        var flap = StepsOn(31, control.Group("flap of the shaft")).Automatic().Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Appear(open).Appear(card))
            .Shows(shaft);
        // The card leaves the inventory as the step starts, while its painted twin appears on the
        // desk in the clip. The manager is read while the scene is being built, so it has to exist
        // by then.
        flap.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, PorterCard);
        flap.Completed.Says("Pell_L7_CardStays");

        var crawl = StepsIn(33, shaft, inOrder: true);
        var tube = shaft.Framed("tube");
        var (seams, watcher) = (tube.Part(BehindTheEye.SeamsOfTheShaft).Object, tube.Group("eye"));
        var eye = watcher.Object;
        // The car hangs under the same object as the eye, so it grows with it at each crawl.
        var car = watcher.Part(BehindTheEye.LostCar);
        var turning = watcher.Group("it turns round now and then");
        var stares = watcher.Group("it stares").Hidden();
        // Must be set before the loop below, which reads it to work out the scales of all three
        // crawls.
        eye.LocalScale = new(0.36f);
        var floor = SKRectI.Create(60, 110, 1140, 690);
        // Three areas on the same piece of floor, one for each crawl. Only one is open at a time:
        // the first crawl shows the second, and the car shows the third.
        var ahead = Enumerable.Range(0, 3).Select(i => shaft.Area($"on, {i + 1}", floor)).ToArray();
        var looks = shaft.Group("under its eye");
        ItTurnsRound(turning, looks.Area("it looks", 30, 20, 1200, 820).Says("Pell_L7_ItLooks", "Pell_L7_ItLooks_2", "Pell_L7_ItLooks_3"));
        var stared = shaft.Area("it stares", 30, 20, 1200, 820).Says("Pell_L7_ItStares", "Pell_L7_ItStares_2").Hidden();
        // Belongs to the shaft and not to the eye, so it does not grow with the car. It is only
        // open after the second crawl and is laid out for the car as it stands then.
        var key = shaft.Area("toy car", 190, 620, 220, 190).Hidden();
        // Winding up the car is the only thing that opens the last crawl. It also takes away the
        // stare, which would otherwise still lie over the floor.
        ItLikesCars(StepsIn(51, shaft).Click(key), watcher, stares, car).Hides(stared, key).Shows(ahead[2].Hidden());
        for (var i = 0; i < ahead.Length; i++)
        {
            // Worked out now, not when the step plays: 0.36 to 0.61, 0.61 to 1.04, and 1.04 to
            // 1.77. The last is doubled to about 3.54, so that the eye fills the view as she
            // passes it.
            var (from, size) = (eye.LocalScale.X * MathF.Pow(BehindTheEye.Nearer, i),
                eye.LocalScale.X * MathF.Pow(BehindTheEye.Nearer, i + 1));
            // Both growths take 0.8 seconds. The seams then jump back to 1 at 0.81, which goes
            // unseen because a seam grown by Nearer lies where the next one was painted. So the
            // same painting serves for all three crawls.
            var step = crawl.Click(ahead[i]).Sounds(HouseSounds.Cloth).Hides(ahead[i])
                .Plays(0.9f, clip => clip
                    .Scale(eye, from, until: 0).Scale(eye, i == 2 ? size * 2 : size, 0, 0.8f, Ease.InOutSine)
                    .At(0.35f, Sound(HouseSounds.Footstep1).Play)
                    .Scale(seams, 1, until: 0).Scale(seams, BehindTheEye.Nearer, 0, 0.8f, Ease.InOutSine)
                    .Scale(seams, 1, 0.81f, 0.81f));
            if (i == 0)
                step.Shows(ahead[1].Hidden()).Started.Calls(script.TellWhatStays);
            else if (i == 1)
                step.Hides(turning, looks).Shows(stares, stared, key).Completed.Says("Pell_L7_ItStares");
            else
                step.Started.Calls(script.CrawlThroughTheShaft);
        }
    }

    /// <summary>Wound up, it rattles off through the shaft, and the eye looks after it.</summary>
    private Step ItLikesCars(Step wound, Place watcher, Place stares, Thing car)
    {
        // Adds to the step it is given and returns that same step, so the caller can go on
        // chaining.
        var leaves = watcher.Part(BehindTheEye.CarLeaves).Hidden();
        var (round, after) = (stares.Part(BehindTheEye.EyeLooksRound), watcher.Part(BehindTheEye.EyeLooksAway).Hidden());
        // Turning round is played by squeezing the width. The pivot has to be the eye's middle, as
        // the painting includes the arm and its own centre lies elsewhere.
        foreach (var (eye, painting) in new[] { (round, BehindTheEye.EyeLooksRound), (after, BehindTheEye.EyeLooksAway) })
            eye.Object.Box!.MovePivot(BehindTheEye.MiddleOf(painting));
        leaves.Object.Box!.MovePivot(new(0.5f, 0.5f));
        Always(stares, 2.4f).Scale(round, 1.05f, until: 1.2f, ease: Ease.InOutSine).Scale(round, 1, until: 2.4f, ease: Ease.InOutSine);
        Vector2 wide = Vector2.One, thin = new(0.06f, 1);
        wound.Sounds(HouseSounds.GearTurns).Plays(3.4f, clip =>
        {
            // Turns to -3 and 3 by turns, a tenth of a second each, so the car rattles for 0.6
            // seconds.
            for (var shake = 0; shake < 6; shake++)
                clip.Turn(car, shake % 2 * 6 - 3, shake * 0.1f, shake * 0.1f + 0.1f);
            // The leaving car is there at 0.7, when the standing one begins to fade, so there is
            // no moment without a car. The eyes change places around 1.5, when both are only 0.06
            // wide.
            clip.Vanish(car, 0.7f, 0.75f).Appear(leaves, 0.65f, 0.7f).At(0.7f, Sound(HouseSounds.GearTurns).Play)
                .Shift(leaves, 300, 262, 0.7f, 2.8f, Ease.InOutSine).Scale(leaves, 0.16f, 0.7f, 2.8f, Ease.OutQuad).Vanish(leaves, 2.7f, 2.9f)
                .Scale(round, thin, 1.3f, 1.5f, Ease.InQuad).Vanish(round, 1.45f, 1.5f)
                .Scale(after, thin, until: 0).Appear(after, 1.45f, 1.5f).Scale(after, wide, 1.5f, 1.75f)
                .At(1.7f, Sound(HouseSounds.GearTurns).Play);
        });
        wound.Completed.Says("Pell_L7_ItLikesCars");
        return wound;
    }

    /// <param name="seen">Lies over the way on as long as it looks.</param>
    private void ItTurnsRound(Place eye, Thing seen)
    {
        // One round lasts 5.6 seconds. The area that catches the clicks lies over the floor from
        // 2.2 to 5.3, which leaves 2.5 seconds to crawl, counted across the end of the round. It
        // comes down half a second before the looking eye appears at 2.7.
        var (away, round) = (eye.Part(BehindTheEye.EyeLooksAway).Object, eye.Part(BehindTheEye.EyeLooksRound).Object);
        away.Box!.MovePivot(BehindTheEye.MiddleOf(BehindTheEye.EyeLooksAway));
        round.Box!.MovePivot(BehindTheEye.MiddleOf(BehindTheEye.EyeLooksRound));
        Vector2 wide = Vector2.One, thin = new(0.06f, 1);
        // The values at 0 are the same as those reached at 5.3, so the loop closes without a jump.
        var turns = Always(eye, 5.6f).Hide(seen).Show(seen, 2.2f).Hide(seen, 5.3f)
            .Fade(round, 0, until: 0).Scale(round, thin, until: 0).Fade(away, 1, until: 0).Scale(away, wide, until: 0);
        // It has heard something.
        foreach (var (angle, until) in new[] { (0f, 2f), (7, 2.1f), (-6, 2.25f), (4, 2.4f), (0, 2.5f) })
            turns.Turn(away, angle, until: until, ease: Ease.InOutSine);
        // The two paintings change places at 2.7 and again at 5.1, both times while they are
        // squeezed thin.
        turns.At(2, Sound(HouseSounds.GearTurns).Play).Scale(away, thin, 2.5f, 2.7f, Ease.InQuad).Fade(away, 0, 2.7f, 2.7f)
            .Fade(round, 1, 2.7f, 2.7f).Scale(round, wide, 2.7f, 2.95f)
            .Scale(round, new Vector2(1.06f), 3.6f, 3.8f).Scale(round, wide, 4.6f, 4.8f)
            .Scale(round, thin, 4.9f, 5.1f, Ease.InQuad).Fade(round, 0, 5.1f, 5.1f).Fade(away, 1, 5.1f, 5.1f)
            .Scale(away, wide, 5.1f, 5.3f);
    }
}

/// <summary>The air shaft passes behind the door that looks. Its eye sits in the wall, and can turn round.</summary>
internal sealed class BehindTheEye() : CloseUp(ClinicLight.Control)
{
    /// <summary>With each crawl all that stands in the shaft comes nearer by this, and the next seam takes the place of the
    /// last.</summary>
    public const float Nearer = 1.7f;

    /// <summary>
    /// The eye's middle in the coordinates of the view. Both faces are painted around it, and
    /// MiddleOf turns it into a pivot.
    /// </summary>
    private static readonly SKPoint Eye = new(1030, 446);

    private static readonly Material Brass = Material.Brass;

    /// <summary>
    /// Static initializers run from top to bottom, so this has to stay above the paintings, which
    /// are asked of it. Below them it would still be null.
    /// </summary>
    private static readonly BehindTheEye View = new();
    public static Painting Ground { get; } = View.Background("behind-the-eye");
    public static Painting SeamsOfTheShaft { get; } = View.Part("seams-of-the-shaft");
    public static Painting LostCar { get; } = View.Part("lost-toy-car");
    /// <summary>The same car, wound up and on its way.</summary>
    public static Painting CarLeaves { get; } = View.Part("lost-toy-car-leaves");
    public static Painting EyeLooksAway { get; } = View.Part("eye-looks-away");
    public static Painting EyeLooksRound { get; } = View.Part("eye-looks-round");

    /// <summary>It turns about its middle.</summary>
    public static Vector2 MiddleOf(Painting eye) =>
        new((Eye.X - eye.Place.X) / eye.Width, 1 - (Eye.Y - eye.Place.Y) / eye.Height);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Inside(p, () =>
        {
            InTheShaft.Tube(p);
            // The two shifts together scale the end of the shaft around the middle of a 1920 by
            // 1080 picture: 960, 540 stays where it is, and 0, 0 moves to about 442, 248.
            using (p.At(960, 540, 0, 0.54f))
            using (p.At(-960, -540))
                InTheShaft.End(p);
        }));
        s.Apart("seams-of-the-shaft", p => Inside(p, () =>
        {
            // Six seams, at 0.23, 0.39, 0.66, 1.13, 1.92 and 3.27. Each is the last times Nearer,
            // and the crawl relies on that when it sets the seams back.
            for (var scale = 0.23f; scale < 4; scale *= Nearer)
                InTheShaft.Seam(p, scale);
        }));
        s.Apart("lost-toy-car", p =>
        {
            p.SoftFill(Paths.Oval(new SKRect(150, 716, 460, 800)), Tone.Shade.Fade(0.6f), 14);
            p.Put(Finds.ToyCar.Seen(-34, 26), 310, 780, 130, Footing.Free);
        });
        // Same spot and size as the standing car, so that the change from one to the other does
        // not jump.
        s.Apart("lost-toy-car-leaves", p => p.Put(Finds.ToyCar.Seen(148, 26), 310, 780, 130, Footing.Free));
        s.Apart("eye-looks-away", p =>
        {
            // The arm comes first in both faces: it starts 110 from the middle, inside the ball of
            // 150, which hides its end.
            Arm(p);
            p.Ball(Eye.X, Eye.Y, 150, Brass.Lit(-0.1f));
            p.Cog(Eye.X, Eye.Y, 104, 14, Brass.Lit(0.06f));
            p.Ball(Eye.X, Eye.Y, 58, Material.Copper);
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                p.Screw(Eye.X + cos * 128, Eye.Y + sin * 128, 11, Brass, i * 40);
            }
            p.Form(Paths.Rect(Eye.X - 62, Eye.Y - 15, 124, 30), Brass.Lit(0.2f), 15);      // a key to wind it up
        });
        s.Apart("eye-looks-round", p =>
        {
            Arm(p);
            p.Ball(Eye.X, Eye.Y, 150, new(new(234, 240, 232), Grain.None, Gloss: 0.6f));
            p.Ball(Eye.X - 26, Eye.Y + 10, 82, new(new(60, 178, 150), Grain.None, Gloss: 0.6f));
            for (var i = 0; i < 18; i++)
            {
                // Eighteen rays, 20 degrees apart, from 46 to 76: outside the pupil of 40 and
                // inside the iris of 82.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
                p.Line(Eye.X - 26 + cos * 46, Eye.Y + 10 + sin * 46, Eye.X - 26 + cos * 76, Eye.Y + 10 + sin * 76,
                    new SKColor(24, 92, 84).Fade(0.6f), 5);
            }
            p.Fill(Paths.Circle(Eye.X - 28, Eye.Y + 12, 40), Tone.Shade);
            p.Fill(Paths.Circle(Eye.X - 52, Eye.Y - 16, 17), SKColors.White);
            // The lid is a rough shape, wider than the eye. The clip, a little larger than the
            // ball, gives it its round edge.
            using (var ball = Paths.Circle(Eye.X, Eye.Y, 152))
            using (p.Inside(ball))
                p.Form($"M{Eye.X - 180} {Eye.Y - 180}L{Eye.X + 180} {Eye.Y - 180}L{Eye.X + 180} {Eye.Y - 60}"
                    + $"C{Eye.X + 70} {Eye.Y - 104} {Eye.X - 90} {Eye.Y - 100} {Eye.X - 180} {Eye.Y - 50}Z",
                    Brass.Lit(-0.06f), 5, 6);
            p.Shining(Paths.Circle(Eye.X - 26, Eye.Y + 10, 84), 0.35f);
        });
    }

    /// <summary>It comes out of the wall to the right.</summary>
    private static void Arm(Painter p)
    {
        p.Form(new SKRect(Eye.X + 110, Eye.Y - 26, 1300, Eye.Y + 26), Brass.Lit(-0.2f), 12);
    }

    /// <summary>The shaft is drawn as large as a room.</summary>
    private static void Inside(Painter p, Action draw)
    {
        // Lets InTheShaft draw in its 1920 by 1080 coordinates and fits that to the size of this
        // view.
        using var place = p.In(SKMatrix.CreateScale(Width / 1920f, Height / 1080f));
        draw();
    }
}
