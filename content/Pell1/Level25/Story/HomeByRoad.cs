/*
 * Holds three film scenes of the level and the sets they are played on: a truck that only coughs,
 * its departure on the road, and a view from a lift. Each scene method first registers a talk,
 * then builds a CutScene, adds parts and times their movements on a clip; near its end the clip
 * starts the talk, which calls on into the script or the next clip. BeforeDawn, RoadAtDawn and
 * InTheLift paint the backgrounds and parts, and the names in View.Part have to match those in
 * Apart.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>Father tries the truck. It coughs, and each time the green lamp on its roof gets darker.</summary>
    private SceneObject TheTruckCoughs(params Speaker[] who)
    {
        // Has to come before the clip is built: Count - 1 is read once, while building, as the
        // number of the newest talk. A talk added between the two would be played instead.
        Talk("Open", 0, who).Calls(script.GameStart);
        var (stage, clip) = CutScene(BeforeDawn.Ground, 4.4f);
        var truck = stage.Part(BeforeDawn.Truck);
        var (lamp, waits, shows) = (stage.Part(BeforeDawn.GreenLamp), stage.Part(BeforeDawn.DorricWaits), stage.Part(BeforeDawn.DorricShows).Hidden());
        stage.Part(BeforeDawn.Velmira);
        // The third cough ends at 2.8 + 0.7 = 3.5, the moment when the two pictures of Dorric
        // change over; move one and the other has to follow.
        foreach (var (i, cough) in new[] { 1f, 1.9f, 2.8f }.Index())
        {
            // The lamp drops to 0.1 with each cough and comes back weaker: 0.76, 0.56, 0.36.
            clip.At(cough, Sound(LastMusic.Cough).Play).Fade(lamp, 0.1f, cough, cough + 0.1f).Fade(lamp, 0.76f - i * 0.2f, cough + 0.45f, cough + 0.7f);
            // Four jolts of 0.1 seconds, 0.11 apart, so the last ends at 0.43. The shift after the
            // loop starts at 0.44 and takes the truck back to its place, or it would stay 5 to the
            // left.
            for (var k = 0; k < 4; k++)
                clip.Shift(truck, k % 2 == 0 ? 7 : -5, k % 2 == 0 ? 4 : 0, cough + k * 0.11f, cough + k * 0.11f + 0.1f, Ease.InOutSine);
            clip.Shift(truck, 0, 0, cough + 0.44f, cough + 0.56f, Ease.InOutSine);
        }
        clip.Hide(waits, 3.5f).Show(shows, 3.5f).At(4.2f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        return stage.Object;
    }

    /// <summary>Seven cards change hands. Then everybody rolls past: a hat, a tub, a bird, a lamp with somebody below it.</summary>
    private SceneObject HomeByRoad(params Speaker[] who)
    {
        const float rolls = 0.9f, gone = 6.4f;
        var (stage, clip) = CutScene(RoadAtDawn.Ground, 2.4f);
        Air(stage, AirSounds.Wind, 0.5f);
        var truck = stage.Framed("on the road").Part(RoadAtDawn.Truck);
        var (gives, waves) = (stage.Part(RoadAtDawn.VelmiraGives), stage.Part(RoadAtDawn.VelmiraWaves).Hidden());
        // The first clip and "rolls" belong to the same animator. The talk is given only the name
        // of the second clip, which is made further down, so the two strings have to agree.
        var film = stage.Object.Get<Animator>()!;
        Talk("Bye", 0, who).Calls(film.Play, "rolls");
        clip.At(2.2f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        // The pictures change at rolls, as the truck starts to move. The last of the four turns
        // goes to 0 and leaves her upright, and the black goes at 7.6, together with the call to
        // ShowTask2Completed.
        film.Clip("rolls", gone + 1.2f).At(0.1f, Sound(LastMusic.Engine).Play).Hide(gives, rolls).Show(waves, rolls).Shift(truck, -2000, 0, rolls, gone, Ease.InQuad).At(2.6f, Sound(LastMusic.Horn).Play)
            .Turn(waves, 2.4f, 2, 2.5f, Ease.InOutSine).Turn(waves, -2.4f, 2.5f, 3.1f, Ease.InOutSine).Turn(waves, 2.4f, 3.1f, 3.7f, Ease.InOutSine).Turn(waves, 0, 3.7f, 4.2f, Ease.InOutSine)
            .Fade(Black, 1, gone + 0.3f, gone + 1).Fade(Black, 0, gone + 1.2f, gone + 1.2f).At(gone + 1.2f, script.ShowTask2Completed);
        return stage.Object;
    }

    /// <summary>A lift with one small window. Floor after floor goes by, and then half the world.</summary>
    private SceneObject TwoYellowLights(Speaker velmira)
    {
        const float sky = 3.4f;
        Talk("Mid", 0, velmira).Calls(script.SBCmiddelSceneCompleted);
        var (stage, clip) = CutScene(InTheLift.Inside, 6);
        // What is put in this frame still takes pixels of the whole picture, which is why Outside
        // is given the window's own corner.
        var window = stage.Framed("small window", InTheLift.Window);
        var outside = window.Part(InTheLift.Outside, InTheLift.Window.Left, InTheLift.Window.Top);
        var truck = window.Part(InTheLift.Truck, 996, 516).Hidden();
        var (one, other) = (window.Part(LightsOfTheCove.OnMist, 838, 470).Hidden(), window.Part(LightsOfTheCove.OnMist, 888, 470).Hidden());
        stage.Part(InTheLift.Grating);
        stage.Part(InTheLift.Velmira);
        foreach (var light in new[] { one, other })
        {
            Colour(light, light == one ? new(255, 224, 130) : new(255, 140, 40));
            clip.Scale(light, 0.16f, 0, 0).Appear(light, sky + 0.8f, sky + 1);
        }
        // All three start 46 to the right and 10 lower and move as one, so the lights stay with
        // the truck. The start is set at 0, before any of them appears.
        foreach (var part in new[] { truck, one, other })
            clip.Shift(part, 46, -10, 0, 0).Shift(part, 0, 0, sky + 0.8f, 5.8f, Ease.OutQuad);
        clip.Appear(truck, sky + 0.4f, sky + 0.8f).Scale(truck, 0.5f, 0, 0);          // no wider than its road
        // Shift counts y upwards: 2600 - 460 = 2140 lifts the strip until its lowest 460 rows fill
        // the window, and the way back to 0 ends on the sky at its top, as if the lift had risen.
        clip.Shift(outside, 0, InTheLift.High - InTheLift.Window.Height, 0, 0).Shift(outside, 0, 0, 0, sky + 0.8f, Ease.InOutSine).At(0.1f, Sound(HouseSounds.GearTurns).Play).At(1.6f, Sound(HouseSounds.GearTurns).Play)
            .At(5.6f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        // An animator of its own, because the blinking repeats while the main clip runs through
        // once. Only the size changes: 0.16 for the first half of the 0.9 seconds, then 0.01,
        // which is next to nothing.
        var blinks = stage.Object.AddChild("he indicates").Add<Animator>();
        blinks.Entry = "blinks";
        blinks.Clip("blinks", 0.9f).Looping().Scale(other, 0.16f, 0, 0).Scale(other, 0.01f, 0.45f, 0.45f);
        return stage.Object;
    }
}

/// <summary>Five in the morning below the mountain. Only one lamp has stayed awake.</summary>
internal sealed class BeforeDawn() : WideSet(centimetre: 3, above: 5, far: 800)
{
    private const float Floor = 142;

    private static readonly BeforeDawn View = new();
    public static Painting Ground { get; } = View.Background("bay-before-dawn");
    public static Painting Truck { get; } = View.Part("truck-that-coughs");
    public static Painting GreenLamp { get; } = View.Part("green-lamp-on-the-truck", SKRectI.Create(200, 0, 1300, 1080));
    public static Painting DorricWaits { get; } = View.Part("dorric-with-an-hour");
    public static Painting DorricShows { get; } = View.Part("dorric-holds-it-up");
    public static Painting Velmira { get; } = View.Part("velmira-before-the-truck");

    protected override Finish Finish { get; } = new(new SKColor(20, 26, 76), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(86, 102, 158), new(74, 80, 128));
        // Has the same x as the glow in Air, 932, so the green light on the clay and the painted
        // lamp belong together.
        s.Lamp(932, 200, 420, new(130, 246, 186), 0.7f, reach: 900, size: 90);
        s.Lamp(300, 790, 260, new(255, 164, 104), 2.2f, reach: 900, size: 110);         // dawn comes in below the door
        s.Lamp(1540, 170, 60, new(255, 204, 130), 1.1f, reach: 420, size: 40);          // the lantern over the place of the gorilla
        s.Lamp(920, 470, 240, new(255, 206, 150), 1.5f, reach: 190, size: 20);          // on Father's face
        s.OnBack(p => p.Fill(Whole, new(22, 30, 74)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            Material steel = new(new(92, 112, 152), Grain.Metal, 1, 0.4f) { IsMatt = true }, stone = new(new(104, 108, 136), Grain.Stone, 1, 0.6f) { IsMatt = true };
            // Moves the whole shape 50 back; the z numbers below count from there.
            using var back = c.At(0, 0, -50);
            for (var i = 0; i < 14; i++)
                c.Block(steel.Lit(i * 5 % 7 * 0.03f - 0.1f), new(i * 72 - 468, -60, -190), new(71, 420, 14), 1.4f);
            foreach (var x in new[] { -330f, -40, 250 })
                c.Block(steel.Lit(0.1f), new(x, -60, -176), new(20, 420, 20), 3);
            // A flag is 16 high around Floor + 8, so its top is exactly at Floor, where the
            // figures stand.
            for (var row = 0; row < 6; row++)
                for (var i = 0; i < 12; i++)
                    c.Block(stone.Lit((row * 5 + i * 3) % 7 * 0.02f - 0.06f), new(i * 84 - 462 + row % 2 * 40, Floor + 8, 210 - row * 80), new(83, 16, 79), 2);
            // Dawn is below the door.
            c.Block(new(new(255, 190, 140), Grain.None) { Glow = 0.8f }, new(-246, Floor - 20, -180), new(190, 44, 6), 1);
            // The lowest slat ends 37.5 above the floor. The glowing block behind reaches up to
            // 42, so it fills the gap and its upper edge stays hidden.
            for (var i = 0; i < 9; i++)
                c.Block(steel.Lit(i % 2 * 0.08f + 0.1f), new(-246, Floor - 49 - i * 24, -174), new(196, 23, 12), 3);
            c.Block(Makings.Brass, new(-246, Floor - 44, -166), new(40, 5, 6), 2);
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 6; i++)
                    c.Block(i % 2 == 0 ? Makings.Glaze(new(222, 168, 72)) : Makings.Dark, new(-246 + side * 104, Floor - 22 - i * 44, -170), new(13, 43.6f, 18), 1.4f);
        });
        set.Apart("truck-that-coughs", LastTruck.With(isAwake: false, c =>
        {
            LastTruck.Passengers(c);
            LastTruck.FatherDrives(c);
            c.Block(Makings.Glaze(new(82, 66, 112)), new(112, -56, 66), new(78, 52, 34), 4);          // tools; behind them a wheel would seem to hang
            c.Block(Makings.Brass, new(112, -66, 84), new(14, 9, 3), 1);
        }), 30, Floor, -60, 22, scale: 0.92f);
        set.Apart("velmira-before-the-truck", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-14, -104, 20), RightHand = new(18, -78, 6), Look = -16, Face = Feeling.Worried }), 190, Floor, 130, -30);
        // One pose for both pictures; the second changes just the right hand, the look and the
        // nod, at the same place and turn, so that the swap in the film shows as a raised arm.
        var dorric = Pose.Standing with { LeftHand = new(-12, -100, 24), RightHand = new(14, -102, 26), Grip = 0.7f, Look = 10, Nod = 8, Face = Feeling.Worried };
        set.Apart("dorric-with-an-hour", Puppets.DorricWith(rat: false).In(dorric, Flask), 118, Floor, 150, 10);
        set.Apart("dorric-holds-it-up", Puppets.DorricWith(rat: false).In(dorric with { RightHand = new(24, -150, 22), Look = 16, Nod = -8 }, Flask), 118, Floor, 150, 10);
    }

    private static void Flask(Clay c, Pose pose)
    {
        // Read from the pose, so the flask goes up with the hand when that moves from -102 to
        // -150.
        var hand = pose.Fist(1);
        using (c.At(hand.X, hand.Y + 2, hand.Z + 3, scale: 1.1f))
            c.Put(WakingDrops.Cloudy);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using var floor = Paths.Polygon(new(130, 884), new(560, 884), new(1000, 1090), new(-40, 1090));
            p.SoftFill(floor, new SKColor(255, 176, 120).Fade(0.36f), 24);
            p.Glow(330, 850, 420, new(255, 170, 110), 0.4f);
        });
        // Painted apart because TheTruckCoughs fades it alone; the green that Light throws on the
        // clay stays.
        s.Apart("green-lamp-on-the-truck", p => p.Later(q =>
        {
            q.Glow(932, 306, 620, new(110, 255, 170), 0.3f);
            q.Glow(932, 306, 90, new(130, 255, 180), 0.9f);
            using var lamp = Paths.Oval(new SKRect(918, 292, 946, 324));
            q.SoftFill(lamp, new SKColor(206, 255, 222), 2);
        }));
    }
}

/// <summary>The road that takes two hours.</summary>
internal sealed class RoadAtDawn() : WideSet(centimetre: 2.5f, above: 5, far: 800)
{
    private const float Floor = 158;

    private static readonly RoadAtDawn View = new();
    public static Painting Ground { get; } = View.Background("road-at-dawn");
    public static Painting Truck { get; } = View.Part("everybody-goes-home");
    public static Painting VelmiraGives { get; } = View.Part("velmira-and-seven-cards");
    public static Painting VelmiraWaves { get; } = View.Part("velmira-waves-after-them");

    protected override Finish Finish { get; } = new(new SKColor(40, 34, 90), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 152, 190), new(112, 106, 142));
        s.Lamp(-300, 100, 900, new(255, 204, 160), 0.9f, reach: 3200, size: 180);
        s.Lamp(940, 470, 110, new(255, 214, 160), 0.9f, reach: 190, size: 20);          // on his face
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 700), new(92, 112, 178), new(150, 146, 196), new(232, 176, 180), new(250, 208, 176));
            p.Clouds(new SKRect(0, 80, 1920, 340), 14, new(255, 206, 196, 80), 420, p.Dice(Whole, 5));
            Ridge(p, new(124, 122, 176), new(190, 170, 200), 760, (-40, 520), (260, 420), (560, 560), (900, 470), (1240, 600), (1600, 430), (1960, 500));
            Ridge(p, new(94, 92, 146), new(140, 124, 166), 800, (-40, 660), (300, 600), (700, 680), (1100, 610), (1500, 690), (1960, 600));
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            Material road = new(new(122, 112, 138), Grain.Stone, 1, 0.6f) { IsMatt = true }, grass = new(new(98, 122, 112), Grain.Cloth, 1, 1.2f) { IsMatt = true };
            // Blocks 161 wide every 160 overlap by 1, which closes the joints; their tops are at
            // Floor.
            for (var i = 0; i < 7; i++)
                c.Block(road, new(i * 160 - 480, Floor + 12, -10), new(161, 24, 300), 0.4f);
            for (var i = 0; i < 7; i++)
                c.Block(Makings.Cream.Painted(), new(i * 150 - 450, Floor - 0.4f, 116), new(70, 2, 8), 0.6f);
            for (var i = 0; i < 9; i++)
                c.Ball(grass.Lit(i * 5 % 4 * 0.03f), new(i * 150 - 600, Floor + 20, -230), new Vector3(120, 34 + i * 3 % 4 * 5, 60), join: i == 0 ? 0 : 10);
            for (var i = 0; i < 8; i++)                                     // snow poles, and what hangs between them
            {
                c.Rod(Makings.White, 3, 3, 0, new(i * 120 - 420, Floor, -166), new(i * 120 - 420, Floor - 70, -166));
                // 3.4 around a pole of 3, or the band would vanish inside it; it sits from 50 to
                // 62 up a pole of 70.
                c.Rod(CliffClay.Rust, 3.4f, 3.4f, 0, new(i * 120 - 420, Floor - 50, -166), new(i * 120 - 420, Floor - 62, -166));
            }
        });
        set.Apart("everybody-goes-home", LastTruck.With(isAwake: true, c =>
        {
            LastTruck.Passengers(c);
            LastTruck.GorillaBelowTheLamp(c);
            // The last argument gets the clay in Father's own frame, k, and not the truck's, c, so
            // the fist of his pose can be used as it is.
            LastTruck.FatherDrives(c, Pose.Driving with { LeftHand = new(-11, -86, 30), RightHand = new(30, -104, 54), RightGrip = 0.8f, Look = 30 }, (k, pose) =>
            {
                var hand = pose.Fist(1);
                using (k.At(hand.X, hand.Y + 2, hand.Z + 4, 50, 80, 0, 0.9f))
                    k.Put(BirthdayCards.InRibbon);
            });
            using (c.At(70, -LastTruck.Deck, 56, 12, scale: 0.92f))
                c.Put(Puppets.DorricWith(rat: false).In(Pose.Standing with { LeftHand = new(-24, -100, 10), RightHand = new(28, -146, 14), RightGrip = 0, Look = -10, Face = Feeling.Glad }));
        }, isShut: true), 62, Floor, -40, 12, scale: 0.92f);
        // The scene swaps this picture for the next one in a single step, so both stand at the
        // same place and only turn and pose differ.
        set.Apart("velmira-and-seven-cards", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-12, -96, 20), RightHand = new(16, -126, 30), RightGrip = 0, Look = 14, Nod = -10, Face = Feeling.Glad }), -126, Floor, 104, 76);
        set.Apart("velmira-waves-after-them", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-22, -78, 6), RightHand = new(33, -150, 18), RightElbow = new(1, 0.9f, 0), RightGrip = 0, Look = -34, Nod = -6, Face = Feeling.Glad }), -126, Floor, 104, -26);
    }
}

/// <summary>Wood, a folding grille, and a window as large as a plate for soup.</summary>
internal sealed class InTheLift() : WideSet(centimetre: 5, above: 2, far: 420)
{
    /// <summary>
    /// 470 rows of sky and five floors of 426 make 2600. With another number of floors this has to
    /// change too, as TwoYellowLights derives the travel from it.
    /// </summary>
    public const int High = 2600;

    private const float Floor = 124;

    /// <summary>In pixels of the picture.</summary>
    public static readonly SKRectI Window = SKRectI.Create(760, 220, 560, 460);

    /// <summary>
    /// Statics are set from top to bottom. Outside reads Window and the paintings made by
    /// Background and Part call View while they are set, so these two stay above them.
    /// </summary>
    private static readonly InTheLift View = new();
    public static Painting Inside { get; } = View.Background("in-the-lift");
    public static Painting Grating { get; } = View.Part("frame-of-the-lift-window");
    public static Painting Velmira { get; } = View.Part("velmira-looks-down");

    /// <summary>Very small, and nobody is missing on it.</summary>
    public static Painting Truck { get; } = Cutout.Of("truck-far-below", 140, 130, p => p.PutAt(LastTruck.GoesHome.Seen(-12, 16), 70, 122, 0.21f, Footing.Free), brightness: 0.85f);

    /// <summary>Floors of a mountain from below to above: at last the sky, and a road in it.</summary>
    public static Painting Outside { get; } = Cutout.Of("what-goes-by-the-lift", Window.Width, High, p =>
    {
        p.Blend(new SKRect(0, 0, Window.Width, 470), new(122, 136, 196), new(200, 166, 200), new(255, 204, 176));
        foreach (var (top, light, dark) in new[] { (210f, new SKColor(132, 126, 176), new SKColor(176, 158, 190)), (300, new(98, 96, 146), new(124, 112, 158)) })
        {
            using var hill = Paths.Parse($"M0 {top + 60}C90 {top} 190 {top + 50} 280 {top + 16}C380 {top - 20} 470 {top + 60} 560 {top + 20}L560 480L0 480Z");
            p.Blend(hill, new SKPoint(0, top), new SKPoint(0, 480), light, dark);
        }
        using (var road = Paths.Parse("M20 470C140 440 420 440 400 400C380 372 190 380 190 350C190 328 320 330 340 312"))
        {
            // The wide pale line comes first; the narrower one on top leaves a rim of 3 on each
            // side.
            p.Line(road, new(206, 192, 206), 19);
            p.Line(road, new(150, 136, 170), 13);
        }
        // Floor 0 is the top one and is seen last, since the view starts at the bottom of the
        // strip: the bucket comes by first and the skis just before the sky.
        for (var i = 0; i < 5; i++)
        {
            var top = 470 + i * 426f;
            p.Fill(new SKRect(0, top, Window.Width, top + 90), new SKColor(58, 52, 84));                          // rock between two floors
            p.Fill(new SKRect(0, top + 84, Window.Width, top + 92), new SKColor(214, 166, 90));
            SKColor wall = i switch { 0 => new(120, 96, 130), 1 => new(86, 118, 140), 2 => new(146, 112, 90), 3 => new(96, 110, 88), _ => new(76, 80, 120) };
            p.Blend(new SKRect(0, top + 92, Window.Width, top + 426), wall.Lit(0.3f), wall, wall.Lit(-0.4f));
            var thing = i switch { 0 => Finds.Skis, 1 => Finds.Telescope, 2 => Finds.Soup, 3 => Finds.Globe, _ => Finds.Bucket };
            // Whatever its own height, a thing becomes 230 high, with its foot 6 above the end of
            // its floor.
            p.PutAt(thing, 280, top + 420, 230 / thing.Bounds.Height, Footing.Free);
        }
    }, brightness: 1);

    protected override Finish Finish { get; } = new(new SKColor(40, 28, 70), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(136, 120, 140), new(104, 86, 110));
        s.Lamp(1040, 420, 260, new(255, 206, 196), 0.45f, reach: 900, size: 120);
        s.Lamp(300, 60, 500, new(255, 206, 150), 0.6f, reach: 1200, size: 90);
        s.OnBack(p => p.Fill(Whole, new(50, 40, 70)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        Material wood = new(new(142, 108, 92), Grain.Wood, 1, 0.6f);
        set.Shape(c =>
        {
            for (var i = 0; i < 16; i++)
            {
                c.Block(wood.Lit(i * 5 % 7 * 0.025f - 0.08f), new(i * 28 - 210, 0, -60), new(27.4f, 270, 6), 0.8f);
                // The opening reaches from -45 to 81 and crosses planks 6 to 10; the test takes in
                // one more on each side. At z = -60 a centimetre is 5 * 420 / 480 = 4.375 pixels,
                // so 126 by 104 come to 551 by 455, close to the size of Window.
                if (i is > 4 and < 12)
                    c.Block(wood, new(18, -20, -60), new(126, 104, 40), 0.4f, cut: true);
            }
            for (var i = 0; i < 12; i++)
                c.Block(Makings.Walnut.Lit(i % 2 * 0.04f), new(i * 38 - 209, Floor + 4, 0), new(37.4f, 8, 130), 0.8f);
            c.Block(Makings.Brass.Lit(-0.1f), new(0, 46, -55), new(460, 6, 6), 1.4f);
            c.Block(Makings.Brass, new(-120, -30, -55), new(34, 76, 4), 2);                                        // where to
            for (var i = 0; i < 5; i++)
                c.Ball(i == 0 ? new Material(new(255, 214, 120), Grain.None) { Glow = 0.8f } : Makings.Dark, new(-120, -58 + i * 14, -52), 4.4f);
        });
        // Painted apart so that it can lie over the moving view. At z = -50 its inner edges are
        // 523 pixels apart and its outer ones 603, so the bars cover the sides of the window,
        // which is 560 wide.
        set.Apart("frame-of-the-lift-window", new(c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(Makings.Brass, new(side * 63, 0, 0), new(9, 116, 8), 2);
                c.Block(Makings.Brass, new(0, side * 53, 0), new(134, 9, 8), 2);
            }
            c.Rod(Makings.Brass, 1.6f, 1.6f, 0, new(0, -50, 2), new(0, 50, 2));
            c.Rod(Makings.Brass, 1.6f, 1.6f, 0, new(-60, 0, 2), new(60, 0, 2));
        }), 18, -20, -50);
        // At x = -66 with a turn of 98 she stands to the left of the window, whose middle is at
        // 18, and faces towards it.
        set.Apart("velmira-looks-down", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-18, -104, 24), RightHand = new(16, -80, 6), Look = 10, Nod = 12, Face = Feeling.Glad }), -66, Floor, 20, 98);
    }
}
