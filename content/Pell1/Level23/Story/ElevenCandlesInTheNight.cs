/*
 * Plays the night cutscene and draws its three settings. One clip of 22 seconds carries
 * everything: the bear gives up his seat in BearWasFirst, candles are lit in CakeRidesUp, and the
 * cabin is seen from far off in LightOnAThread. Each later setting is a hidden group, brought in
 * at its own time, the first of them under full black. The clip's last act tells the story that it
 * has ended.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level21;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>A door slides open, and the cabin is full. Then it is empty but for a cake and a guest without a name.</summary>
    private SceneObject ElevenCandlesInTheNight()
    {
        // Moments in seconds from the start of the clip. Most steps are timed from these names,
        // but the first two texts have fixed times, 3 and 7, and must be moved by hand.
        const float opens = 1, rises = 5.2f, sits = 8, inside = 9.8f, match = 10.8f, far = 16.4f, seconds = 22;
        var (stage, clip) = CutScene(BearWasFirst.Ground, seconds);
        // The seated figures are taken before the door and the standing ones after it, in the
        // order of their depth in the set, from back to front.
        var (full, seat) = (stage.Part(BearWasFirst.OnTheSeat), stage.Part(BearWasFirst.SheSits).Hidden());
        var door = stage.Part(BearWasFirst.Door);
        var (she, bows) = (stage.Part(BearWasFirst.SheWaits), stage.Part(BearWasFirst.Bows).Hidden());
        // A shift gives the distance from the door's resting place, so 0, 0 shuts it again. It is
        // shut at 9.4, just as the fade begins, and the picture is black at 9.8, when the setting
        // changes. The bear must leave the seat at 5.2 before she is shown on it at 8, as both are
        // modelled in nearly the same spot.
        clip.At(opens, Sound(HouseSounds.DoorOpen).Play).Shift(door, -208, 0, opens, opens + 0.9f, Ease.InOutSine).At(3, Hub.ShowAlphaText, "Pell_L23_Cut_1")
            .Hide(full, rises).Show(bows, rises).At(rises, Sound(HouseSounds.Footstep1).Play).At(7, Hub.ShowAlphaText, "Pell_L23_Cut_2")
            .Hide(she, sits).Show(seat, sits).At(sits, Sound(HouseSounds.Cloth).Play).Shift(door, 0, 0, sits + 0.6f, sits + 1.4f, Ease.InOutSine).At(sits + 1.3f, Sound(HouseSounds.DoorShut).Play)
            .Fade(Black, 1, inside - 0.4f, inside);

        var cabin = stage.Group("in the cabin").Hidden();
        cabin.Part(CakeRidesUp.Unlit);
        // The same view with the candles burning. It fades in over the dark one, which works
        // because both are built with the same camera and the same things in the same places.
        var light = cabin.Part(CakeRidesUp.Candlelight).Hidden();
        // The black lifts only to 0.2 and stays as a veil until the match is struck at 10.8. Then
        // it clears while the candlelight comes up, from 11 to 11.8.
        clip.Show(cabin, inside).Fade(Black, 0.2f, inside, inside + 0.4f).At(match, Sound(HouseSounds.Sparks).Play).Appear(light, match + 0.2f, match + 1).Fade(Black, 0, match, match + 0.8f).At(match + 0.9f, Hub.ShowAlphaText, "Pell_L23_Cut_3");

        var night = stage.Group("from far").Hidden();
        night.Part(LightOnAThread.Ground);
        var lantern = night.Part(LightOnAThread.Lantern, 1390, 730);
        // The cabin is not hidden, so the night fades in over it. The lantern travels and shrinks
        // to half its size at an even pace for the remaining 5.6 seconds. The picture is fully
        // black at 21.9, a moment before the story is told at 22.
        clip.Appear(night, far, far + 0.8f).Shift(lantern, -370, 590, far, seconds, Ease.Linear).Scale(lantern, 0.5f, far, seconds, Ease.Linear).At(far + 0.4f, Sound(HouseSounds.GearTurns).Play).At(far + 0.6f, Hub.ShowAlphaText, "Pell_L23_Cut_4")
            .Fade(Black, 1, seconds - 0.9f, seconds - 0.1f).At(seconds, story.BG5CutscneHasEnded);
        return stage.Object;
    }
}

/// <summary>The last cabin of the evening. Somebody sits in it as if he had paid.</summary>
internal sealed class BearWasFirst() : WideSet(centimetre: 2.86f, above: 4, far: 900)
{
    /// <summary>
    /// Step is the level of the cabin's own floor. Whoever sits inside is placed on Step, whoever
    /// stands on the platform on Floor.
    /// </summary>
    private const float Floor = 152, Step = Floor - CableCabin.Floor;

    /// <summary>
    /// Must come before the paintings, whose initialisers call into it.
    /// </summary>
    private static readonly BearWasFirst View = new();
    public static Painting Ground { get; } = View.Background("cabin-at-midnight");
    public static Painting Door { get; } = View.Part("cabin-door-slides");
    public static Painting OnTheSeat { get; } = View.Part("bear-on-the-seat");
    public static Painting Bows { get; } = View.Part("bear-gives-his-seat");
    public static Painting SheWaits { get; } = View.Part("eighth-guest-waits");
    public static Painting SheSits { get; } = View.Part("eighth-guest-sits");

    protected override Finish Finish { get; } = new(new SKColor(22, 22, 70), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.44f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(118, 122, 176), new(92, 92, 138));
        // Stands at the same pixel as the glow in Air, (700, 120). Move both together, or the
        // shine will part from its light.
        s.Lamp(700, 120, 620, new(255, 206, 130), 1f, reach: 1500, size: 120);
        s.Lamp(2600, -900, 1200, new(140, 170, 255), 0.4f, reach: 6000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(14, 16, 54), new(30, 38, 92), new(58, 74, 128));
            p.Stars(new SKRect(0, 0, 1920, 800), 320, p.Dice(Whole));
            Ridge(p, new(44, 52, 104), new(20, 24, 60), 900, (-40, 700), (380, 560), (820, 640), (1300, 430), (1700, 250), (1960, 190));
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Boards(Makings.Walnut, 0, Floor, 10, 700, 330, 8, 8);
        set.Shape(c => c.Rod(Makings.Steel, 3, 3, 0, new(-420, Floor - CableCabin.Cable + 3, -70), new(420, Floor - CableCabin.Cable + 3, -70)));
        set.Put(CableCabin.Open.Without(0), 30, Floor, -70);
        set.Apart("bear-on-the-seat", Bear.In(Bear.AtTable with { HasRosette = true, Left = new(-26, -34, 54), Right = new(26, -34, 54), Turn = -14 }), 32, Step, -98, 0, scale: 0.9f);
        set.Apart("eighth-guest-sits", Puppets.Velmira.In(Pose.Sitting with { Face = Feeling.Glad, Look = -20, LeftHand = new(-14, -66, 26), RightHand = new(14, -66, 26) }, BallDress.Swallow), 24, Step, -104);
        set.Put(CableCabin.Cake, 92, Floor - CableCabin.Seat, -108);
        // The door is a piece of its own, at the cabin's exact place, so that the clip can slide
        // it while the cabin stays still.
        set.Apart("cabin-door-slides", CableCabin.Door, 30, Floor, -70);
        // Outside, the bear and the guest stand well in front of the cabin, at depths of 40 and 50
        // against its -70.
        set.Apart("bear-gives-his-seat", Bear.In(Bear.Bowing with { HasRosette = true, Right = new(66, -52, 30), Left = new(-88, -70, 36) }), 206, Floor, 40, -22);
        set.Apart("eighth-guest-waits", Puppets.Velmira.In(Pose.Standing with { Face = Feeling.Surprised, Look = 8, Nod = -6 }, BallDress.Swallow), -170, Floor, 50, 58);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(700, 120, 420, new(255, 206, 130), 0.2f));
}

/// <summary>Opposite her stands the cake. Then there are eleven lights, and a face that counts them.</summary>
internal abstract class CakeRidesUp(bool isLit) : WideSet(centimetre: 8.4f, above: 7, far: 330)
{
    private const float Seat = 47;

    /// <summary>
    /// Two instances of one set that differ only in isLit. Anything added to Build without asking
    /// isLit turns up in both pictures, which keeps them in register for the fade.
    /// </summary>
    public static Painting Unlit { get; } = new Before().Background("cake-in-the-dark");
    public static Painting Candlelight { get; } = new After().Background("cake-by-candlelight");

    private sealed class Before() : CakeRidesUp(isLit: false);

    private sealed class After() : CakeRidesUp(isLit: true);

    protected override Finish Finish { get; } = new(new SKColor(30, 20, 56), Contrast: 0.2f, Bloom: 0.62f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = isLit ? (new(96, 80, 100), new(74, 60, 78)) : (new(44, 50, 92), new(30, 32, 62));
        // The lamp keeps its place in both pictures and changes only in colour and strength: warm
        // at 0.9 with the candles lit, cold at 0.3 without.
        s.Lamp(700, 520, 160, isLit ? new(255, 196, 104) : new(60, 70, 120), isLit ? 0.9f : 0.3f, reach: 1400, size: 120);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(12, 14, 48), new(26, 32, 84));
            p.Stars(Whole, 140, p.Dice(Whole));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        Material wood = new(new(226, 170, 92), Grain.Wood, 1, 0.6f);
        set.Shape(c =>
        {
            // Ten boards, 25.6 wide and 26 apart, make the wall below the window. They reach from
            // y = -7 down to 139, and the rail at -6 covers their upper edge. Above it only the
            // posts stand before the stars.
            for (var i = 0; i < 10; i++)
                c.Block(wood.Lit(i % 2 * 0.05f - 0.05f), new(i * 26 - 117, 66, -60), new(25.6f, 146, 5), 0.8f);
            foreach (var x in new[] { -124f, 0, 124 })
                c.Block(wood.Lit(-0.1f), new(x, -40, -58), new(10, 140, 7), 1.4f);
            c.Block(wood.Lit(0.04f), new(0, -6, -56), new(250, 5, 9), 1);
        });
        set.Boards(Makings.Oak, 0, Seat, -20, 250, 66, 4, 4);
        set.Put(isLit ? CableCabin.CakeAlight : CableCabin.Cake, -32, Seat, 2, scale: 1.7f);
        // She is placed 47 below the seat boards on which the cake stands, so that she sits on
        // them. Her face turns from calm to glad with the light.
        set.Put(Puppets.Velmira.In(Pose.Sitting with { IsLeaning = false, Face = isLit ? Feeling.Glad : Feeling.Calm, Nod = 10, Lean = 4, LeftHand = new(-18, -62, 24), RightHand = new(14, -62, 26) }, (c, pose) =>
        {
            BallDress.Swallow(c, pose);
        }), 56, Seat + 47, -22, -30);
    }

    protected override void Air(Scenery s)
    {
        // Only the lit picture gets a glow, centred on the same pixel as the lamp.
        if (isLit)
            s.InAir(p => p.Glow(700, 520, 620, new(255, 190, 96), 0.16f));
    }
}

/// <summary>A wood full of lanterns, a lighthouse, one window right at the top. And between them a light that climbs.</summary>
internal sealed class LightOnAThread() : WideSet(centimetre: 1.2f, above: 2, far: 3000)
{
    /// <summary>
    /// Both the painted mountain and the spot of its window come from this rectangle.
    /// </summary>
    private static readonly SKRect Mountain = new(620, 110, 2020, 900);

    public static Painting Ground { get; } = new LightOnAThread().Background("light-on-a-thread");

    /// <summary>
    /// A cutout of its own, not part of Ground, so that the clip can move and shrink it. The glow
    /// is centred 26 above the point where the car is put.
    /// </summary>
    public static Painting Lantern { get; } = Cutout.Of("cabin-like-a-lantern", 220, 220, p =>
    {
        p.PutAt(Machines.CableCar.Seen(0, 0), 110, 160, 0.8f, Footing.Free);
        p.Later(q => q.Glow(110, 134, 100, new(255, 200, 104), 0.8f));
    }, brightness: 0.8f);

    protected override Finish Finish { get; } = new(new SKColor(16, 18, 64), Contrast: 0.2f, Bloom: 0.64f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 118, 172), new(82, 88, 134));
        s.Lamp(-400, -600, 900, new(180, 190, 255), 0.6f, reach: 9000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 900), new(12, 14, 50), new(26, 34, 88), new(60, 64, 122));
            p.Stars(new SKRect(0, 0, 1920, 760), 420, p.Dice(Whole));
            // fromHome must be the same here and where the window is looked up below, or the light
            // would miss the painted summit.
            p.Mountain(Mountain, new(new(28, 34, 84), new(58, 70, 122), new(110, 128, 176), new(24, 28, 70)), fromHome: true, layers: 6);
            p.FeltSea(new SKRect(-20, 800, 1940, 1100), new(44, 56, 110), new(18, 22, 64), 5);
            using (var land = Paths.Parse("M500 1090C620 960 860 880 1160 870C1500 860 1760 880 1940 900L1940 1100L500 1100Z"))
                p.Fill(land, new(26, 34, 76));
            p.Firs(900, 1960, 950, 150, new(22, 30, 70), p.Dice(Whole));
            // The second row of firs stands lower in the picture, is larger and darker, and is
            // painted over the first, which brings it nearer.
            p.Firs(640, 1960, 1070, 190, new(14, 18, 50), p.Dice(new SKRect(0, 0, 1000, 1000)));
            Lit(p, Whole, 0.9f);
            var dice = p.Dice(new SKRect(500, 860, 1300, 1000));
            p.Later(q =>
            {
                // The lanterns are scattered over x from 1180 to 1740 and y from 890 to 970. Each
                // third one, starting with the first, is red: 12 of the 34.
                for (var i = 0; i < 34; i++)
                {
                    var (x, y) = (1180 + dice.Between(0, 560), 890 + dice.Between(0, 80));
                    q.Glow(x, y, 34, i % 3 == 0 ? new(255, 110, 70) : new(255, 190, 100), 0.7f);
                    using var light = Paths.Circle(x, y, 4.4f);
                    q.Fill(light, new(255, 226, 170));
                }
                var window = PeaMountain.Pea(Mountain, fromHome: true);
                // From so far away the cable is one straight line, without the sag it has in
                // PlatformRoom.
                q.Line(1500, 862, window.X, window.Y, new SKColor(150, 160, 210).Fade(0.6f), 2);
                q.Glow(window.X, window.Y, 70, new(255, 220, 140), 0.9f);
                using var lit = Paths.Circle(window.X, window.Y, 4.6f);
                q.Fill(lit, new(255, 240, 200));
            });
        });
    }

    /// <summary>
    /// The lighthouse is the only solid model here. The rest of the view is painted on the backdrop
    /// in Light.
    /// </summary>
    protected override void Build(Set set) => set.Put(Machines.Lighthouse, -610, 236, 0, scale: 1.5f);
}
