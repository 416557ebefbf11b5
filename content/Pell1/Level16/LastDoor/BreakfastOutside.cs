/*
 * Plays the closing cut scene and models its three pictures. BreakfastOutside lays all of them on
 * one stage, hides what comes later, and runs a single clip: the bear slides off and the pilot
 * wakes, then the cards on a lap, then the station from above. Black covers each change of
 * picture, and the script's LastTalk is called at the end. BehindTheBear, SevenCards and FromAbove
 * each build one of the sets, with the moving things as separate parts. The pilot's figure comes
 * from IcePilot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>A bear moves aside like a curtain. Then a plane, seven cards, and a station from above that has one guest more.</summary>
    private SceneObject BreakfastOutside()
    {
        // Seconds at which the second and third pictures begin, and the clip's length. Fades are
        // counted from them: for cards it darkens from 5.7 to 6.1, swaps at 6.2 and is bright
        // again at 6.7. The bear's part has fixed times up to 5, so cards can't move much earlier
        // without cutting into it.
        const float cards = 6.2f, above = 11, seconds = 16.4f;
        var (ice, clip) = CutScene(BehindTheBear.Ground, seconds);
        var (asleep, awake, back) = (ice.Part(BehindTheBear.PilotAsleep), ice.Part(BehindTheBear.PilotAwake).Hidden(), ice.Part(BehindTheBear.Back));
        var (lap, tied) = (ice.Part(SevenCards.Ground).Hidden(), ice.Part(SevenCards.Tied).Hidden());
        var high = ice.Part(FromAbove.Ground).Hidden();
        // Shifts are measured from the painted place, not from the last stop: the bear goes to
        // -90, rests until 2.1, then goes on to -2100, more than the picture's width of 1920. The
        // view from above is enlarged to 1.24 in the first tenth of a second, while it is still
        // hidden, so that it can draw back to its true size from 11 to 16.4.
        clip.Shift(back, -90, 0, 0.8f, 1.5f, Ease.InOutSine).Shift(back, -2100, 0, 2.1f, 4.6f, Ease.InOutSine)
            .At(0.8f, Sound(HouseSounds.Cloth).Play).At(2.1f, Sound(HouseSounds.Cloth).Play).Vanish(asleep, 4.6f, 5).Appear(awake, 4.6f, 5)
            .Fade(Black, 1, cards - 0.5f, cards - 0.1f).Show(lap, cards).Show(tied, cards).Fade(Black, 0, cards, cards + 0.5f)
            .Scale(lap, new Vector2(1.06f), cards, above, Ease.Linear).Scale(tied, new Vector2(1.06f), cards, above, Ease.Linear)
            .Fade(Black, 1, above - 0.6f, above - 0.1f).Show(high, above).Hide(lap, above).Hide(tied, above).Scale(high, new Vector2(1.24f), 0, 0.1f).Fade(Black, 0, above, above + 0.5f)
            .Scale(high, Vector2.One, above, seconds, Ease.OutQuad).At(seconds, script.LastTalk);
        return ice.Object;
    }
}

/// <summary>What was behind her for six weeks: a red plane, and its pilot in a sleeping bag.</summary>
/// <param name="isAlone">Only she is there: so she takes nothing along of what lay in her shadow.</param>
internal sealed class BehindTheBear(bool isAlone = false) : WideSet(centimetre: 3.4f, above: 5, far: 800)
{
    private const float Level = 96;

    private static readonly SKPoint Sun = new(420, 420);

    private static readonly BehindTheBear View = new();
    public static Painting Ground { get; } = View.Background("behind-the-bear");
    /// <summary>
    /// The back comes from a second instance, whose Build leaves out plane, lantern, mug and pilot.
    /// The ground and both pilots come from View, so they stay where they are when the back slides
    /// away.
    /// </summary>
    public static Painting Back { get; } = new BehindTheBear(isAlone: true).Part("bears-back");
    public static Painting PilotAsleep { get; } = View.Part("pilot-asleep");
    public static Painting PilotAwake { get; } = View.Part("pilot-awake");

    protected override Finish Finish { get; } = new(new SKColor(44, 48, 112), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.36f);

    protected override void Light(Scenery s) => Midnight(s, Sun);

    /// <summary>The same low sun as before the house.</summary>
    internal static void Midnight(Scenery s, SKPoint sun)
    {
        s.Ambient = (new(158, 172, 220), new(140, 146, 196));
        // The lamp that lights the models is fixed. The sun parameter only moves the glow and the
        // disc in the sky, so a caller who moves it far should check that the shadows still agree.
        s.Lamp(-5200, -1700, 1500, new(255, 206, 136), 0.9f, reach: 22000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 580), new(80, 96, 172), new(160, 138, 190), new(240, 172, 138), new(252, 212, 138));
            Lit(p, Whole, 0.7f);
            p.Clouds(new SKRect(0, 60, 1920, 280), 6, new(255, 214, 190, 90), 560, p.Dice(Whole));
            p.Later(q =>
            {
                q.Glow(sun.X, sun.Y, 360, new(255, 196, 110), 0.5f);
                // Made inside the deferred step, because it is disposed where its scope ends. A
                // disc made outside could be gone before it is drawn.
                using var disc = Paths.Circle(sun.X, sun.Y, 50);
                q.Fill(disc, new(255, 248, 218));
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 40;
        set.Shape(c =>
        {
            // Three slabs with their tops at Level, 24 thick. Neighbours overlap by 10 in depth
            // (-80 against -70, -420 against -410), so no gap shows between them.
            foreach (var (from, to, wide) in new[] { (270f, -80f, 700f), (-70, -420, 980), (-410, -1200, 1700) })        // hardly wider than the picture
                c.Block(StationLight.Snow, new(0, Level + 12, (from + to) / 2), new(wide, 24, from - to), 0.05f, from > 200 ? 0 : 0.01f);
            // The remainders scatter the ice, but in the same way at each run. For i = 3: x is
            // -469, depth -1000 + 159 = -841, the tilts are -9 and -6, and the block is 60 wide
            // and 61 high. Its centre lies at Level, so about half of it is sunk in the snow.
            for (var i = 0; i < 16; i++)
                using (c.At(i * 97 - 760, Level, -1000 + i * 53 % 160, i * 41, i * 17 % 24 - 12, i * 23 % 30 - 15))
                    c.Block(StationLight.Ice.Lit(0.2f + i % 3 * 0.1f), default, new(60 + i % 3 * 20, 50 + i * 37 % 50, 40), 5);
        });
        if (!isAlone)
        {
            set.Put(Machines.MailPlaneOnSkis, 70, Level, -100, -24, scale: 2.3f);
            set.Put(Finds.Lantern, -156, Level, 50, scale: 1.5f);
            set.Put(Finds.Mug, -196, Level, 62, scale: 1.4f);
            // Both pilots share one place, turn and scale. The clip fades one into the other from
            // 4.6 to 5, and the bag would jump if they differed.
            set.Apart("pilot-asleep", SleepingBag(isAwake: false), -10, Level, 48, 6, scale: 1.2f);
            set.Apart("pilot-awake", SleepingBag(isAwake: true), -10, Level, 48, 6, scale: 1.2f);
        }
        // Turned by 180, so that her back is to the viewer, and nearer (90) than the pilot (48),
        // whom she has to cover.
        set.Apart("bears-back", new(c =>
        {
            using (c.At(0, 0, 0, 180, scale: 1.5f))
                c.Put(Animals.PolarBearWaits);
        }), -44, Level + 12, 90);
    }

    /// <summary>Leather cap, and a mouth that only says what has to be said.</summary>
    private static Sculpture SleepingBag(bool isAwake) => new(c =>
    {
        Material quilt = new(new(66, 112, 170), Grain.Cloth), leather = new(new(122, 72, 46), Grain.Leather, 1, 0.6f), skin = new(new(238, 190, 156), Grain.None);
        // Seven bulges from 40 to -80, fullest in the middle: 12 high and 30 deep at i = 3, 10.8
        // and 28.2 at both ends. The head end is the negative one, where the pillow lies.
        for (var i = 0; i < 7; i++)
            c.Ball(quilt.Lit(i % 2 * 0.16f), new(40 - i * 20, -12, 0), new Vector3(16, 12 - MathF.Abs(i - 3) * 0.4f, 30 - MathF.Abs(i - 3) * 0.6f), i == 0 ? 0 : 5);
        c.Block(Makings.Cloth(new(238, 224, 196)), new(-98, -4, 0), new(36, 9, 54), 4);          // a pillow
        // Awake, the whole puppet sits in the bag, and the return skips the lone sleeping head
        // below. Her feet at 74, scaled by 0.84 and set off by -76, end near -14, well inside the
        // quilt. Shoes of quilt hide them where they might poke through.
        if (isAwake)
        {
            c.Ball(quilt, new(-74, -15, 0), new Vector3(26, 15, 24), join: 6);
            using var place = c.At(-76, 0, 0, -8, scale: 0.84f);
            c.Put((IcePilot.Herself with { Shoes = quilt }).In(IcePilot.SittingUp));
            return;
        }
        // Asleep, there is only a head, tipped by -70 onto the pillow. All that follows is placed
        // relative to it.
        using var head = c.At(-96, -22, 4, 0, 0, -70);
        c.Ball(skin, default, new Vector3(14, 15, 14));
        c.Ball(leather, new(0, -3.4f, -2), new Vector3(15.6f, 14.4f, 14.6f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(leather, new(side * 13.4f, 4, -1), new Vector3(4, 8, 6), join: 2);
            c.Ball(Material.Brass, new(side * 6, -11.4f, 9), new Vector3(5.4f, 4.6f, 3));
            c.Ball(Makings.Glass(new(126, 174, 180)), new(side * 6, -11.8f, 10.8f), new Vector3(4, 3.4f, 2));
            c.Bend(Makings.Dark, 0.5f, 0.5f, 0, new(side * 3, 1, 13.8f), new(side * 5, 2.2f, 13.4f), new(side * 7, 1, 12.6f));
        }
        c.Ball(skin.Lit(-0.1f), new(0, 4.4f, 14.4f), 2.4f);
        c.Bend(Makings.Dark, 0.5f, 0.5f, 0, new(-3, 9, 12.6f), new(0, 9.8f, 13), new(3, 9, 12.6f));
    });
}

/// <summary>In the plane, on her knees. Picture side up.</summary>
internal sealed class SevenCards() : WideSet(centimetre: 17, above: 52, far: 150)
{
    private static readonly SevenCards View = new();
    public static Painting Ground { get; } = View.Background("lap-in-the-plane");
    public static Painting Tied { get; } = View.Part("seven-cards-in-a-ribbon");

    protected override Finish Finish { get; } = new(new SKColor(60, 40, 96), Contrast: 0.18f, Bloom: 0.46f, Corners: 0.6f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(184, 172, 200), new(160, 146, 180));
        s.Lamp(260, 120, 900, new(255, 216, 150), 1, reach: 2000, size: 120);
        s.OnBack(p => p.Shape(Whole, StationLight.Red.Lit(-0.4f)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        // With the puppet at (0, 68, -22), the hands come to (-13, -1, 5) and (13, -1, 5), on
        // either side of the cards at (0, 1, 9). The cards are a separate part, so whoever moves
        // the pose has to move them too.
        var pose = Pose.Sitting with { IsLeaning = false, Lean = 6, LeftHand = new(-13, -69, 27), RightHand = new(13, -69, 27), Grip = 0.3f, Nod = 26, Face = Feeling.Glad };
        set.Put(Puppets.Velmira.In(pose), 0, 68, -22);
        set.Shape(c =>
        {
            c.Block(StationLight.Red.Lit(-0.16f), new(0, 40, -54), new(130, 90, 10), 4);
            foreach (var side in new[] { -1, 1 })
                c.Block(StationLight.Red, new(side * 52, 26, 0), new(14, 70, 130), 6);
        });
        set.Apart("seven-cards-in-a-ribbon", BirthdayCards.InRibbon, 0, 1, 9, 4, 6, scale: 1.15f);
    }
}

/// <summary>Below them a house like a ship, a flagpole, eight deckchairs, and one bear, who shares the pot.</summary>
internal sealed class FromAbove() : WideSet(centimetre: 1.24f, above: 34, far: 1700)
{
    private static readonly Material Snow = new(new(172, 186, 214), Grain.Plaster, 1.4f, 0.4f) { IsMatt = true };

    /// <summary>The middle of the company.</summary>
    private static readonly Vector2 Circle = new(-130, 0);

    private static readonly FromAbove View = new();
    public static Painting Ground { get; } = View.Background("station-from-above");

    protected override Finish Finish { get; } = new(new SKColor(44, 48, 112), Contrast: 0.16f, Bloom: 0.46f, Corners: 0.24f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(144, 158, 214), new(136, 146, 206));
        s.Lamp(-5200, -1700, 1900, new(255, 208, 140), 0.84f, reach: 22000, size: 300);
        s.OnBack(p => p.Blend(Whole, new(196, 206, 230), new(214, 214, 226)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 60;
        set.Shape(c =>
        {
            c.Block(Snow, new(0, 30, -60), new(2100, 60, 1900), 0.05f);
            // Squares make the ridge the same on both sides and bend its ends forward: depth is
            // -940 in the middle and -697 at i = 9 or -9. For i = 2 a hill is 186 wide and 134
            // high.
            for (var i = -9; i <= 9; i++)         // hills, where the field ends
                c.Ball(Snow, new(i * 118, 16, -940 + i * i * 3), new Vector3(130 + i * i % 5 * 14, 70 + i * i % 7 * 16, 90), 40);
        });
        set.Put(IceClay.House, 330, 0, -260, -16);
        // The window has the same place and turn as the house, and has to follow it when the house
        // moves.
        set.Put(IceClay.EmptyWindow, 330, 0, -260, -16);
        set.Put(IceClay.Hut, 660, 0, -60, -24);
        set.Put(IceClay.Snowman, 450, 0, 40, -30, scale: 1.2f);
        set.Put(IceClay.Sledge, 330, 0, 190, -34, scale: 1.5f);
        set.Put(IceClay.Flagpole, Circle.X, 0, Circle.Y - 70);
        for (var i = 0; i < Crew.Count; i++)
        {
            // One seat more than there are people, and seat 0 stays free: the circle is open
            // towards the viewer. With a crew of eight the step is 40 degrees, so the first chair
            // stands at about (-1, 153) and the last is at 320 degrees.
            var (sin, cos) = MathF.SinCos((i + 1) * MathF.Tau / (Crew.Count + 1));
            // 57.3 turns radians into degrees, and the 180 turns each chair round to the middle:
            // the one at 40 degrees gets 220.
            set.Put(Crew.InADeckchair(i), Circle.X + sin * 200, 0, Circle.Y + cos * 200, 180 + MathF.Atan2(sin, cos) * 57.3f, scale: 1.15f);
        }
        set.Put(Animals.PolarBear, Circle.X - 395, 0, Circle.Y + 200, 126, scale: 1.6f);
        set.Put(Finds.Pot, Circle.X, 0, Circle.Y + 60, scale: 4);
        // Two rows of dabs, 32 apart in depth, from x = 300 to 768. The square bends them away
        // from the viewer, by 152 at the last dab.
        set.Shape(c =>
        {
            // two skis have left
            for (var i = 0; i < 40; i++)
                foreach (var side in new[] { -16, 16 })
                    c.Blush(Snow, new(120, 136, 196, 190), new(300 + i * 12 + side * 0.5f, 0, 330 + side - i * i * 0.1f), 9);
        });
    }
}
