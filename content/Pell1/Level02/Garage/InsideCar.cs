using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private const int KeyHint = 10, InGloveBox = 6;

    private void SearchTheCar()
    {
        var search = Search(1, "HiddenGameCompleted", carSeat, InsideCar.Ground);
        script.hiddenGameManager = search.Manager;
        var open = search.Part(InsideCar.GloveOpen).Hidden();
        var shut = search.Part(InsideCar.GloveShut);
        search.Group(
            (InsideCar.Glasses, InsideCar.Icons[0], "Glass"), (InsideCar.Cup, InsideCar.Icons[1], "Cup"),
            (InsideCar.Bottle, InsideCar.Icons[2], "WaterBottle"),
            (InsideCar.Lotion, InsideCar.Icons[3], "Sanitizer"), (InsideCar.Headphones, InsideCar.Icons[4], "HeadPhone"));
        var home = search.Over(InsideCar.SmallKey);
        var key = search.Part(InsideCar.SmallKey).Hidden();
        var near = search.Part(InsideCar.GloveNear).Hidden();
        search.Group(
            (InsideCar.Umbrella, InsideCar.Icons[5], "Umberlla"), (InsideCar.KeyRing, InsideCar.Icons[6], "KeyChain"),
            (InsideCar.Pencil, InsideCar.Icons[7], "Pencil"), (InsideCar.Pen, InsideCar.Icons[8], "Pen"));

        var finds = search.Manager.HiddenGameObjects;
        foreach (var find in finds[..InGloveBox])
            find.HiddenGameObject!.Get<PushButton>()!.Clicked.Calls(script.EnableKeyForHiddengame);
        foreach (var find in finds[InGloveBox..])
            find.HiddenGameObject!.Hide();
        (script.DrawEnbale, script.DrawDisable, script.hiddenDraw, script.keyForHiddenGame) =
            (open.Object, shut.Object, near.Object, key.Object);
        script.Inside = [.. finds[InGloveBox..].Select(find => find.HiddenGameObject!)];
        GloveBox(shut, key.Touchable(), home);

        var hints = search.Manager.BaseHiddenGameHintManager!;
        foreach (var clue in hints.HintClueObjects)
            (clue.UniqueID, clue.OrderIDs) = (clue.UniqueID + FirstNumber, [clue.UniqueID + FirstNumber]);
        hints.FinalPos.Add(shut);
        hints.HintClueObjects.Insert(InGloveBox,
            new() { Name = "key", UniqueID = KeyHint, Button = key.Button, HintType = HintType.Custom,
                DirectCollectID = 0, OrderIDs = [KeyHint] });
        search.Completed.Calls(script.CollectitemFromHiddenGame);
    }

    private void GloveBox(SceneObject box, SceneObject key, SceneObject home)
    {
        var drag = key.Add<HiddenObjectItemDrag>();
        (drag.CanDrag, drag.HiddenObjectItemImage, drag.HiddenObjectItemInitialPosition) = (true, key.Get<Image>(), home);
        box.Get<Image>()!.TakesHits = true;
        var area = script.dropArea = box.Add<HiddenObjectItemDropArea>();
        (area.HiddenObjectItemDrag, area.Animations.Name) = (drag, "glove box");
        var opens = new AnimationType { UniqueID = FirstNumber, Name = "opens",
            AnimationTriggerType = AnimationTriggerType.DragDrop, CanDragDrop = true };
        area.Animations.AnimationTypes.Add(opens);
        opens.OnStarted.Calls(script.CompleteKeyDrag).Calls(Sound(HouseSounds.KeyInLock).Play);
        key.Get<PushButton>()!.Clicked.Calls(script.CompleteKeyDrag).Calls(Sound(HouseSounds.KeyInLock).Play);
    }
}

/// <summary>Oriska lives in this car: front seats and dashboard, seen from the back seat in the morning sun.</summary>
internal sealed class InsideCar : Room
{
    /// <summary>Above the list of what is wanted, which covers the middle of the lower edge.</summary>
    private const float Dashboard = 452, Seats = 806, Pockets = 914, Bench = 1050;

    private static readonly SKRect Glove = new(1120, 500, 1470, 640), Near = new(1120, 470, 1850, 910);

    private static readonly InsideCar View = new();
    public static Painting Ground { get; } = View.Background("inside-car");
    public static Painting Glasses { get; } = View.Part("car-glasses");
    public static Painting Cup { get; } = View.Part("car-cup");
    public static Painting Bottle { get; } = View.Part("car-bottle");
    public static Painting Lotion { get; } = View.Part("car-lotion");
    public static Painting Headphones { get; } = View.Part("car-headphones");
    public static Painting Umbrella { get; } = View.Part("car-umbrella");
    public static Painting SmallKey { get; } = View.Part("car-small-key");
    public static Painting GloveShut { get; } = View.Part("car-glove-shut");
    public static Painting GloveOpen { get; } = View.Part("car-glove-open");
    public static Painting GloveNear { get; } = View.Part("car-glove-near");
    public static Painting KeyRing { get; } = View.Part("car-key-ring");
    public static Painting Pencil { get; } = View.Part("car-pencil");
    public static Painting Pen { get; } = View.Part("car-pen");

    /// <summary>The things as the list shows them, in the order in which they are known.</summary>
    public static IReadOnlyList<Painting> Icons { get; } =
    [
        ItemIcon.Of("list-glasses", "glasses"), ItemIcon.Of("list-cup", "cup-with-straw"),
        ItemIcon.Of("list-bottle", WaterBottle), ItemIcon.Of("list-lotion", "lotion-bottle"),
        ItemIcon.Of("list-headphones", "headphone"), ItemIcon.Of("list-umbrella", "closed-umbrella"),
        ItemIcon.Of("list-key-ring", BeeKeys), ItemIcon.Of("list-pencil", "pencil"), ItemIcon.Of("list-pen", "fountain-pen"),
    ];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(56, 50, 96), Contrast: 0.22f, Bloom: 0.36f, Corners: 0.4f);

    private static Prop WaterBottle => new(new Figure(new SKRect(-44, -200, 44, 0), p =>
    {
        using (var glass = Paths.Mirrored("M0 -172L16 -172C20 -150 40 -140 42 -116L42 -10C42 -2 36 0 28 0L0 0Z"))
        {
            p.Blend(glass, new SKPoint(-42, 0), new SKPoint(42, 0), new(90, 170, 210), new(190, 230, 244), new(110, 186, 220));
            p.Raise(glass, 3);
        }
        p.Form(new SKRect(-42, -96, 42, -50), SurgeryMaterials.PinkEnamel, 2);
        p.Form(new SKRect(-18, -200, 18, -168), new Material(new(60, 110, 190), Grain.None, Gloss: 0.3f), 5);
    }));

    private static Prop BeeKeys => new(new Figure(new SKRect(-90, -60, 96, 64), p =>
    {
        using (p.At(20, 6, 30, 0.7f))
            Keys.Flat(Material.Brass).Draw(p);
        using (var ring = Paths.Circle(-10, -10, 30))
            p.Line(ring, Material.Steel.Color.Lit(0.2f), 7);
        p.Put("honeybee", -50, 52, 74, Footing.Free);
    }));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(196, 184, 196), new(170, 156, 178));
        s.Lamp(420, 60, 620, new(255, 214, 170), 0.8f, reach: 1100, size: 90);
        s.OnBack(Front);
        s.Apart("car-glove-shut", p =>
        {
            p.Form(Glove, SurgeryMaterials.MintEnamel.Lit(0.08f), 22);
            p.Sink(Glove.Shrink(12), 3, 16);
            p.Keyhole(Glove.MidX, Glove.MidY, 26, Material.Brass.Lit(0.2f));
            p.Later(q => q.Glow(Glove.MidX, Glove.MidY, 60, new(255, 226, 150), 0.5f));
        });
        s.Apart("car-glove-open", p =>
        {
            p.Fill(Glove, Tone.Shade.Lit(0.1f), 22);
            p.Hollow(Glove, 30, 22);
            p.Form($"M{Glove.Left + 6} {Glove.Bottom - 10}L{Glove.Right - 6} {Glove.Bottom - 10}"
                + $"L{Glove.Right + 20} {Glove.Bottom + 60}L{Glove.Left - 20} {Glove.Bottom + 60}Z",
                SurgeryMaterials.MintEnamel, 5, 10);
        });
        Things(s);
        s.Apart("car-glove-near", p =>
        {
            p.Plate(Near, SurgeryMaterials.MintEnamel, 40, 9);
            var inside = Near.Shrink(36);
            p.Shape(inside, new Material(new(122, 78, 96), Grain.Cloth), 24);
            p.Hollow(inside, 50, 24);
            p.Put("world-map", 1370, 810, 230, Footing.Lying);
            p.Put("adhesive-bandage", 1710, 670, 120, Footing.Lying);
            p.Put("gloves", 1290, 640, 120, Footing.Lying);
        });
        s.Apart("car-key-ring", p => p.Put(BeeKeys with { Turn = -12 }, 1480, 650, 110, Footing.Lying));
        s.Apart("car-pencil", p => p.Put(new Prop("pencil") { Turn = 32 }, 1560, 850, 170, Footing.Lying));
        s.Apart("car-pen", p => p.Put(new Prop("fountain-pen") { Turn = -20 }, 1700, 830, 140, Footing.Lying));
    }

    private static void Front(Painter p)
    {
        var whole = SKRect.Create(1920, 1080);
        p.Shape(whole, SurgeryMaterials.CreamEnamel.Lit(-0.25f));
        using (var screen = Paths.Parse("M170 430C190 160 300 70 460 60L1460 60C1620 70 1730 160 1750 430Z"))
        {
            p.Blend(screen, new SKPoint(200, 80), new SKPoint(1700, 430), new(255, 226, 190), new(246, 196, 190),
                new(176, 190, 196), new(130, 160, 164));
            p.Shining(screen, 0.75f);
            using (p.Inside(screen))
            {
                p.Blocks(new SKRect(700, 200, 1760, 440), SurgeryMaterials.Mint.Lit(-0.05f), 60, 60, 3, 0, 0.05f);
                p.Form(new SKRect(700, 186, 1760, 202), SurgeryMaterials.PinkEnamel, 3);
                p.Form("M150 440C420 300 760 300 1000 360L1100 440Z", SurgeryMaterials.MintEnamel, 8);
            }
            p.Line(screen, SurgeryMaterials.Chrome.Color, 16);
        }
        p.Plate(new SKRect(850, 70, 1080, 130), SurgeryMaterials.Chrome, 26, 5);
        p.Form("M100 470C400 430 1500 430 1820 470L1840 700L80 700Z", SurgeryMaterials.PinkEnamel, 10, 16);
        p.Form("M130 480C420 446 1500 446 1790 480L1796 510C1500 476 420 476 124 510Z", SurgeryMaterials.Chrome, 3);
        p.Gauge(420, 580, 66, 0.3f, SurgeryMaterials.Chrome);
        p.Gauge(590, 580, 50, 0.6f, SurgeryMaterials.Chrome);
        p.Plate(new SKRect(790, 530, 1040, 640), SurgeryMaterials.Cream, 16, 5);
        for (var i = 0; i < 4; i++)
            p.Knob(830 + i * 56, 586, 16, SurgeryMaterials.Chrome);
        using (var wheel = Paths.Oval(new SKRect(290, 500, 720, 860)))
        {
            p.Line(wheel, Tone.Shade.Fade(0.8f), 46);
            p.Line(wheel, SurgeryMaterials.Cream.Color, 34);
        }
        foreach (var x in new[] { 470f, 1450 })
            Seat(p, x);
        p.Form("M770 700L1150 700L1190 1090L730 1090Z", SurgeryMaterials.Mint.Lit(-0.2f), 8, 10);
        // folding tables: a doctor eats in her car
        foreach (var (left, right) in new[] { (170f, 770f), (774, 1150), (1154, 1760) })
            foreach (var y in new[] { Seats, Pockets })
                p.Form(new SKRect(left, y - 3, right, y + 13), SurgeryMaterials.CreamEnamel, 5);
        p.Form(new SKRect(-20, Bench, 1940, 1100), SurgeryMaterials.PinkLeather.Lit(-0.1f), 20);
    }

    private static void Seat(Painter p, float x)
    {
        using (var back = Paths.Parse("M-300 400L-290 60C-280 -30 -200 -60 0 -60C200 -60 280 -30 290 60L300 400Z", x, 760))
            p.Form(back, SurgeryMaterials.PinkLeather, 12, 24, upright: true);
        using (var rest = Paths.Box(Paths.Rect(x - 130, 628, 260, 100), 44))
            p.Form(rest, SurgeryMaterials.PinkLeather.Lit(0.08f), 8, 10);
        for (var i = -2; i <= 2; i++)
            p.Line(x + i * 100, 780, x + i * 104, 1060, Tone.Shade.Fade(0.3f), 7);
    }

    private static void Things(Scenery s)
    {
        Row(s, Dashboard, ("cactus", 240, 90), ("world-map", 330, 90), ("potted-plant", 520, 120), ("teddy-bear", 860, 110),
            ("compass", 980, 70), ("hourglass-done", 1050, 90), ("alarm-clock", 1140, 100),
            ("stethoscope", 1560, 100), ("radio", 1660, 100));
        s.ApartBehind("car-glasses", () => s.OnBack(p => p.Put("glasses", 700, Dashboard, 58)));
        Row(s, Dashboard, ("sandwich", 1280, 70), ("lollipop", 610, 80));
        s.ApartBehind("car-cup", () => s.OnBack(p => p.Put("cup-with-straw", 1420, Dashboard, 130)));
        Row(s, Seats, ("womans-hat", 1500, 130), ("camera", 800, 100), ("scarf", 250, 150), ("yarn", 390, 84),
            ("abacus", 1330, 96), ("kite", 1700, 150));
        s.ApartBehind("car-headphones", () => s.OnBack(p => p.Put(new Prop("headphone") { Turn = 8 }, 500, Seats - 60, 130)));
        s.ApartBehind("car-lotion", () => s.OnBack(p => p.Put("lotion-bottle", 1080, Seats, 120)));
        Row(s, Pockets, ("books", 960, 120), ("banana", 830, 90), ("newspaper", 880, 70));
        s.ApartBehind("car-bottle", () => s.OnBack(p => p.Put(WaterBottle, 1130, Pockets, 150)));
        Row(s, Pockets, ("sunglasses", 1270, 60), ("toothbrush", 1360, 90), ("red-apple", 1450, 76), ("gloves", 440, 100),
            ("magnifying-glass-tilted-left", 330, 90), ("soap", 1060, 56));
        s.Apart("car-small-key",
            p => p.Put(new Prop(Keys.Old(Material.Brass)) { Turn = 62 }, 690, Pockets - 10, 44, Footing.Lying));
        s.ApartBehind("car-umbrella",
            () => s.OnBack(p => p.Put(new Prop("closed-umbrella") { Turn = 58 }, 690, Pockets + 2, 190)));
        Row(s, Bench, ("luggage", 150, 230), ("ice-skate", 330, 110), ("backpack", 1770, 240), ("lemon", 1600, 66));
    }

    private static void Row(Scenery s, float foot, params (string Thing, float X, float Height)[] things)
    {
        foreach (var (thing, x, height) in things)
            s.OnBack(p => p.Put(thing, x, foot, height));
    }
}
