/*
 * Builds the closing pictures of Level25Scene and the set that paints the lock. ThankYouLock makes
 * one Animator whose clips start one another by name: "waits" leads to "pulled" on a click, or to
 * "mum pulls" when the time is up, and both end by playing the dialogue. When its text is
 * completed "home" runs, which HomeAgain adds to the same stage, and a last click plays "closes
 * the book", which calls script.NextPicture. Stays makes the layer that takes that click.
 * CrumbsAndLock models the table, the lock in three states and the hand.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Shell;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>Crumbs, and one lock that is left. For three weeks nobody asked the right person.</summary>
    private SceneObject OneLockIsLeft(params Speaker[] who)
    {
        var stage = Talk("Lock", CrumbsAndLock.Ground, script.NextPicture, who);
        stage.Part(CrumbsAndLock.Shut);
        Air(stage, AirSounds.Sea, 0.5f);
        return stage.Object;
    }

    /// <summary>The last lock is the player's own. Who only looks at it gets help from Mum. After that the tune is played to its end, and somebody lights a window.</summary>
    private SceneObject ThankYouLock(Speaker velmira)
    {
        const float glints = 2, waits = 50, takes = 0.8f, pulls = 2;
        var stage = Stage(CrumbsAndLock.Ground);                // the same picture goes on
        Air(stage, AirSounds.Sea, 0.5f);
        var light = stage.Part(LightsOfTheCove.OnMist, 760, 540).Hidden();
        Colour(light, new(255, 214, 120));
        var (shut, pulled, open) = (stage.Part(CrumbsAndLock.Shut), stage.Part(CrumbsAndLock.Pulled).Hidden(), stage.Part(CrumbsAndLock.Open).Hidden());
        var hand = stage.Framed("a hand").Part(CrumbsAndLock.MumsHand).Hidden();
        var letter = stage.Part(CrumbsAndLock.Card, 560, 170).Hidden();
        Letter(letter, "Pell_L25_Card", isHand: true, width: 650);
        Talk("Click", 0, velmira);
        var film = stage.Object.Add<Animator>();
        film.Entry = "waits";
        // [^1] is whichever dialogue is last in the list, so this has to stay right behind the
        // Talk that adds "Click". The clip "home" is made later, in HomeAgain, and is found by its
        // name.
        Dialogues.dialogueList[^1].onTextCompleted.Calls(film.Play, "home");
        shut.Pulled().Clicked.Calls(film.Play, "pulled");

        var sparkles = stage.Group("it glints").Hidden();
        foreach (var (x, y) in new[] { (840, 620), (905, 520), (980, 680) })
            Sparkle(sparkles, x, y);
        var yours = stage.Object.AddChild("the player's turn");
        yours.Add<Interlude>();                                 // so there is nothing to be skipped
        var idle = film.Clip("waits", waits).Show(yours).Show(sparkles, glints).Show(light, glints).Scale(light, 1.9f, 0, 0).Fade(light, 0, 0, 0);
        // The passes start at 2, 6, 10 and so on up to 46, twelve in all, and the last light has
        // faded by 48.4, before the clip ends at 50. The lock is back at 0 after 0.3 seconds and
        // hangs straight until the next pass.
        for (var time = glints; time < waits - 2; time += 4)    // it has waited for three weeks
            idle.Fade(light, 0.9f, time, time + 0.5f, Ease.InOutSine).Fade(light, 0.25f, time + 0.5f, time + 2.4f, Ease.InOutSine).At(time, Sound(InterfaceSounds.SmallClick).Play).Turn(shut, 0, time, time).Turn(shut, 3, time, time + 0.08f).Turn(shut, -3, time + 0.08f, time + 0.2f).Turn(shut, 0, time + 0.2f, time + 0.3f);
        idle.At(waits, film.Play, "mum pulls");
        // Opens sets its last key 5.4 after the time it gets: 5.5 here, in a clip of 6, and 7.48
        // of 8 in the next one. Longer waits in Opens need longer clips here.
        Opens(film.Clip("pulled", 6), 0.1f);
        // Shift counts from the hand's own place at the bow, with y upwards. It starts far to the
        // upper right, arrives by 0.8, tugs 34 up from 2 to 2.16 and leaves from 2.6. The lock
        // changes at 2.08, halfway through the tug, so it seems to give way to the hand.
        Opens(film.Clip("mum pulls", pulls + 6).Show(hand).Shift(hand, 1300, 420, 0, 0).Shift(hand, 0, 0, 0.1f, takes, Ease.OutQuad).Shift(hand, 0, 34, pulls, pulls + 0.16f)
            .Shift(hand, 1300, 420, pulls + 0.6f, pulls + 1.7f, Ease.InQuad), pulls + 0.08f);
        HomeAgain(stage, film);
        return stage.Object;

        // With time 0.1 the lock springs at 0.1, the lid is open at 1.3, the letter grows from 2.5
        // to 3.3 and the dialogue comes at 5.5. Count - 1 is worked out while the scene is built,
        // so it means "Click" as long as no dialogue is added before these calls.
        void Opens(AnimationClip clip, float time) => clip.Hide(yours, time).Hide(sparkles, time).Hide(light, time).Hide(shut, time).Show(pulled, time).At(time, Sound(HouseSounds.LockOpens).Play)
            .Hide(pulled, time + 1.2f).Show(open, time + 1.2f).At(time + 1.2f, Sound(InterfaceSounds.SmallClick).Play)
            .Show(letter, time + 2.4f).Scale(letter, 0.16f, 0, 0).Scale(letter, 1, time + 2.4f, time + 3.2f, Ease.OutBack).At(time + 2.4f, Sound(HouseSounds.Paper).Play)
            .At(time + 5.4f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
    }

    /// <summary>The night that the game begins with, from the end of the pier. One more window is lit, and it stays as long as somebody wants to look at it.</summary>
    private void HomeAgain(Place stage, Animator film)
    {
        const float table = 4, night = 13, window = 29.4f, seconds = 37;
        var noon = stage.Group("from the end of the table").Hidden();
        foreach (var part in new[] { LongTable.Ground, LongTable.Gorilla, LongTable.Friends, LongTable.AllAreHere })
            noon.Part(part);
        var cove = stage.Group("the cove").Hidden();
        cove.Part(CoveOfClay.Ground);
        var clouds = cove.Part(CoveOfClay.Clouds);
        // ToList puts the glints in here, and once. A lazy Select would add them at the loop near
        // the end, after boat and beam, and so elsewhere among the layers.
        var glints = CoveOfClay.Glints.Select(glint => cove.Part(glint)).ToList();
        var (last, boat) = (cove.Part(CoveOfClay.LastWindow).Hidden(), cove.Part(CoveOfClay.Boat));
        var beam = cove.Part(HarbourPaintings.Beam, (int)CoveOfClay.Lamp.X - 800, (int)CoveOfClay.Lamp.Y - 75);

        var glow = cove.Part(LightsOfTheCove.OnMist, (int)CoveOfClay.Window.X - 200, (int)CoveOfClay.Window.Y - 130).Hidden();
        Colour(glow, new(255, 196, 110));

        var words = stage.Object.AddHidden("last words");
        words.AddBox().Stretch();
        words.Add<Group>();
        words.Write("Pell_L25_Title", TextStyles.Display.Centred().Shrinking(0.5f)).At(Side.Top, -180, 300, 1100, 150).Object.Localized();
        words.Write("Pell_L25_TheEnd", TextStyles.OldHand.At(58).Centred().Shrinking(0.6f) with { Shadow = 0.7f }).At(Side.Top, -180, 455, 1100, 90).Object.Localized();
        var (stays, goOn) = Stays(stage, film, "closes the book");

        // Noon shrinks until 14, while the cove already covers it from 13, so the film doesn't
        // halt between them. The cove's zoom ends at 29.4, just as the window lights. The words
        // are fully there at 34.8, and a click is taken from 36.
        film.Clip("home", seconds).At(0, Sound(LastMusic.ToItsLastBar).Play)
            .Appear(noon, table, table + 1.6f).Scale(noon, 1.3f, 0, 0).Scale(noon, 1, table, night + 1, Ease.InOutSine)
            .Appear(cove, night, night + 2.4f).Scale(cove, 1.12f, 0, 0).Scale(cove, 1, night, window, Ease.InOutSine).Shift(clouds, 60, 0, night, seconds, Ease.Linear)
            .Appear(last, window, window + 0.5f).Appear(glow, window, window + 0.6f).Scale(glow, 0.1f, 0, 0).Scale(glow, 0.6f, window, window + 0.9f, Ease.OutBack).Fade(glow, 0.4f, window + 1.2f, window + 3, Ease.InOutSine)
            .Show(words, window + 3.4f).Fade(words, 0, 0, 0).Fade(words, 1, window + 3.4f, window + 5.4f, Ease.InOutSine).Show(stays, seconds - 1);
        film.Clip("closes the book", 1.4f).Hide(goOn).Fade(words, 0, 0, 1, Ease.InOutSine).At(1.3f, script.NextPicture);

        // The sea doesn't know that it is the end.
        Animator Goes(string name)
        {
            // These Animators are apart from film, so their loops run on while it changes to
            // "closes the book". Entry is name, so the caller has to make a clip called the same.
            var goes = cove.Object.AddChild(name).Add<Animator>();
            goes.Entry = name;
            return goes;
        }
        Goes("light turns").Clip("light turns", 8.5f).Looping().Scale(beam, new Vector2(0.04f, 2), 0, 0).Scale(beam, new Vector2(2, 2), 0, 4.25f, Ease.InOutSine).Scale(beam, new Vector2(0.04f, 2), 4.25f, 8.5f, Ease.InOutSine)
            .Fade(beam, 0.3f, 0, 0).Fade(beam, 1, 0, 4.25f, Ease.InOutSine).Fade(beam, 0.3f, 4.25f, 8.5f, Ease.InOutSine);
        var water = Goes("water glints").Clip("water glints", 6).Looping().Turn(boat, 1.1f, 0, 0).Turn(boat, -1.1f, 0, 3, Ease.InOutSine).Turn(boat, 1.1f, 3, 6, Ease.InOutSine);
        // Neighbours take turns: glint 0 goes 0, 1, 0 and glint 1 goes 1, 0, 1. The last key
        // equals the first, so the loop has no jump.
        foreach (var (i, glint) in glints.Index())
            water.Fade(glint, i % 2, 0, 0).Fade(glint, 1 - i % 2, 0, 3, Ease.InOutSine).Fade(glint, i % 2, 3, 6, Ease.InOutSine);
    }

    /// <summary>A film's last picture, which goes when the player has seen enough of it. Nothing is left to be skipped.</summary>
    /// <param name="next">The clip of <paramref name="film"/> that follows a click.</param>
    /// <returns>What the film has to show in the end, and the button that <paramref name="next"/> hides.</returns>
    private static (SceneObject Stays, SceneObject GoOn) Stays(Place stage, Animator film, string next)
    {
        // Interlude and both buttons hang on one hidden object and come into play when a clip
        // shows it. That is left to the caller, and so is hiding GoOn in the clip called next.
        var stays = stage.Object.AddHidden("stays until a click");
        stays.AddBox().Stretch();
        stays.Add<Interlude>();
        // A filling picture at opacity 0 carries a button, so a click beside the visible one
        // counts too. GoOn is added after it, to lie above it.
        var touched = stays.Put<Image>("picture").Filling();
        touched.Opacity = 0;
        var go = GoOn(stays).At(Side.BottomEnd, 40, 40, 264, 72);
        go.Object.Localized();
        go.Clicked.Calls(film.Play, next);
        touched.Object.Add<PushButton>().Clicked.Calls(film.Play, next);
        return (stays, go.Object);
    }
}

/// <summary>The end of the table, from so near that a crumb has a shadow.</summary>
internal sealed class CrumbsAndLock() : WideSet(centimetre: 24, above: 24, far: 110)
{
    private const float Top = 12, Back = -9;

    /// <summary>
    /// Static members are set in the order of the text, so View has to stand above the paintings,
    /// or it is still null when they call it. The names given to View.Part are those of set.Apart
    /// in Build.
    /// </summary>
    private static readonly CrumbsAndLock View = new();
    public static Painting Ground { get; } = View.Background("crumbs-and-a-lock");
    public static Painting Shut { get; } = View.Part("lock-that-is-left");
    public static Painting Pulled { get; } = View.Part("lock-was-pulled");
    public static Painting Open { get; } = View.Part("lock-with-its-lid-open");
    public static Painting MumsHand { get; } = View.Part("mums-hand-pulls");

    /// <summary>As large as a stamp, and cut like one.</summary>
    public static Painting Card { get; } = Cutout.Of("card-like-a-stamp", 800, 560, p =>
    {
        var stamp = Paths.Box(new SKRect(40, 40, 760, 520));
        // The holes are 27 apart: x runs from 49 to 751 and y starts at 53. The card ends at 520,
        // so from i = 18, where y is 539, the side holes lie below it and cut nothing.
        for (var i = 0; i < 27; i++)
            foreach (var (x, y) in new[] { (49f + i * 27, 40f), (49 + i * 27, 520), (40, 53 + i * 27), (760, 53 + i * 27) })
                using (var hole = Paths.Circle(x, y, 8.4f))
                using (var whole = stamp)
                    stamp = whole.Op(hole, SKPathOp.Difference);
        // In the loop, whole disposes the old outline once Op has made the next. The outline from
        // the last pass is still open, and cut takes it over.
        using var cut = stamp;
        p.Shadow(cut, 14);
        p.Shape(cut, Makings.Paper.Of(new(236, 226, 204)));
        using var frame = Paths.Box(new SKRect(78, 78, 722, 482), 4);
        p.Line(frame, new(186, 130, 70), 4);
        using var there = p.At(664, 136, 30, 0.8f);
        using var swallow = Paths.Parse(Engraving.SwallowOutline);
        p.Fill(swallow, new(150, 96, 50));
    }, brightness: 1);

    private static readonly Material Brass = Material.Brass.Of(new(255, 204, 104)) with { Gloss = 0.5f }, Cloth = new(new(216, 212, 202), Grain.Cloth, 1, 0.5f) { IsMatt = true }, Crumb = Makings.Glaze(new(206, 150, 84)) with { Gloss = 0 },
        Felt = Makings.Cloth(new(150, 44, 52)), Skin = new(new(226, 168, 138), Grain.None), Blue = Makings.Cloth(new(112, 150, 206));

    protected override Finish Finish { get; } = new(new SKColor(70, 50, 90), Contrast: 0.16f, Bloom: 0.45f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(142, 148, 176), new(118, 106, 116));
        s.Lamp(420, -500, 900, new(255, 220, 170), 0.95f, reach: 2600, size: 160);
        s.OnBack(p =>
        {
            p.Blurred(LongTable.Ground, -1150, -1250, 2.3f, 16);
            Lit(p, Whole, 0.7f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 8;
        set.Shape(c =>
        {
            c.Block(Cloth, new(0, Top + 2, -16), new(150, 4, 90), 1);
            foreach (var (from, to) in new[] { (-34f, -24f), (30, 44) })                         // it was ironed in a hurry
                c.Rod(Cloth.Lit(0.03f), 0.6f, 0.6f, 0.6f, new(from, Top, -60), new(to, Top, 30));
            // The dice are made from i alone, so more passes add crumbs without moving the others.
            // Between is thrown in order, so swapping two calls changes a crumb.
            for (var i = 0; i < 34; i++)
            {
                var dice = new Dice(new SKRect(i, 3, 1, 1));
                c.Ball(Crumb.Lit(dice.Between(-0.2f, 0.14f)), new(dice.Between(-34, 30), Top - 0.2f, dice.Between(-18, 22)), new Vector3(dice.Between(0.3f, 1), dice.Between(0.3f, 0.7f), dice.Between(0.3f, 0.9f)));
            }
        });
        set.Put(Finds.Mug, -25, Top, -12, 30);
        set.Put(Finds.Teapot, 27, Top, -30, -24, scale: 1.1f);
        set.Put(LongTable.EighteenCandles(areLit: false), -8, Top, -44);
        set.Put(Finds.Spoon, -16, Top - 0.5f, 14, 60, -90, scale: 0.8f);
        set.Put(Finds.SugarBowl, 12, Top, -34);
        set.Apart("lock-that-is-left", Lock(0, isOpen: false), 0, Top, Back, -8, scale: 1.5f);
        set.Apart("lock-was-pulled", Lock(2.6f, isOpen: false), 0, Top, Back, -8, scale: 1.5f);
        set.Apart("lock-with-its-lid-open", Lock(2.6f, isOpen: true), 0, Top, Back, -8, scale: 1.5f);
        // The hand's 0 has to meet the bow. Its top is at -11.2 in Lock, which at scale 1.5 is
        // 16.8 above the table, and the hand is set 16 above it.
        set.Apart("mums-hand-pulls", Hand, 0.6f, Top - 16, Back, -8);
    }

    /// <summary>As it came on a Sunday, without a stamp.</summary>
    private static Sculpture Lock(float pulled, bool isOpen) => new(c =>
    {
        var bow = c.At(0, -pulled, 0);
        // With pulled at 2.6 the right leg ends at -6.4 - 2.6 = -9, clear of the body, whose top
        // is at -6.8; the left one ends at -7, close to it. At 0 both end inside the brass. The
        // shift is disposed at once, so that the body isn't lifted too.
        c.Bend(Material.Steel.Lit(0.2f), 0.75f, 0.75f, 0, new(-2.4f, -4.4f, -0.2f), new(-2.4f, -9.4f, -0.2f), new(0, -11.2f, -0.2f), new(2.4f, -9.4f, -0.2f), new(2.4f, pulled > 0 ? -6.4f : -4.4f, -0.2f));
        bow.Dispose();
        c.Block(Brass, new(0, -3.4f, 0), new(8.4f, 6.8f, 3), 1);
        if (isOpen)
        {
            // The hollow is cut before felt and paper go in, so that it takes away brass and not
            // them. It reaches back to z = 0.1, where the felt covers its floor.
            c.Block(Brass, new(0, -3.4f, 1.6f), new(6.8f, 5.2f, 3), 0.5f, cut: true);
            c.Block(Felt, new(0, -3.4f, 0.2f), new(6.9f, 5.3f, 0.4f), 0.2f);
            c.Block(Makings.Paper.Lit(0.1f), new(0.2f, -3.3f, 0.7f), new(4.4f, 3.2f, 0.24f), 0.1f);
        }
        // The origin is the left edge, so -118 swings the lid round that edge and not round its
        // middle. The swallow is placed within lid and swings with it.
        using var lid = isOpen ? c.At(-4.2f, -3.4f, 1.5f, -118) : c.At(-4.2f, -3.4f, 1.5f);
        c.Block(Brass.Lit(0.05f), new(4.2f, 0, 0), new(7.6f, 6, 0.5f), 0.3f);
        using var sign = c.At(4.2f, 0, 0.2f, roll: 38, scale: 0.052f);
        c.Cut(Makings.Dark, Engraving.SwallowOutline, 8, 1);
    });

    /// <summary>It has made forty-seven sandwiches today. 0 is what it holds.</summary>
    private static Sculpture Hand { get; } = new(c =>
    {
        c.Rod(Blue, 4.4f, 7.4f, 0, new(13, -12, 0), new(52, -36, 6));
        c.Ring(Blue.Lit(0.2f), new(13, -12, 0), 3, 1.6f);
        c.Rod(Skin, 2.3f, 2.9f, 0, new(5, -6.4f, -0.4f), new(14, -12.6f, 0));
        c.Ball(Skin, new(1.6f, -4.2f, -0.6f), new Vector3(4.6f, 2.5f, 2.6f), join: 2.4f);
        c.Bend(Skin, 1.15f, 0.9f, 1, new(4.6f, -4, 1), new(5.4f, -1.6f, 2.2f), new(4.6f, 0.8f, 2.6f));
        c.Ball(Skin.Lit(0.14f), new(4.7f, 0.7f, 3.3f), new Vector3(0.6f, 0.8f, 0.3f), 0.1f);
        // x takes 3, 1.25, -0.5 and -2.25. The knuckles sink and the tips rise with i, so the
        // fingers get shorter: from -3.4 to 1.7 for the first, from -2.8 to 1.25 for the last.
        for (var (i, x) = (0, 3f); i < 4; i++, x -= 1.75f)                  // each a lump of its own, round the bow
        {
            c.Ball(Skin, new(x, -3.4f + i * 0.2f, 1.6f), 1.05f);
            c.Bend(Skin, 1, 0.82f, 0.4f, new(x, -3.4f + i * 0.2f, 1.6f), new(x - 0.1f, -1.4f, 2.7f), new(x - 0.2f, 0.9f - i * 0.1f, 2.4f), new(x - 0.2f, 1.7f - i * 0.15f, 1));
        }
    });
}
