/*
 * Builds the hidden-object search inside a car and paints the picture it is played in.
 * SearchTheCar adds the finds in a fixed order, hides those in the glove box, hands the script the
 * objects it switches and numbers the hints; GloveBox ties the key to the shut box. InsideCar
 * supplies the paintings: Fill crowds the scene, Air paints the loose parts, and Front sets the
 * modelled dashboard below the windscreen. The halves meet by name and number: a painting's string
 * name must match where it is made and where it is fetched, and a find's place in the list decides
 * how it is treated.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.Pell_Level_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    /// <summary>
    /// InGloveBox and Outside are places in the list of finds, which follows the Group calls: 0 to
    /// 5 lie in the open, 6 to 8 in the glove box, and the cat, tooth and dolls start at 9. Adding
    /// or moving a find shifts these bounds. KeyHint is a hint number, not a place.
    /// </summary>
    private const int KeyHint = 10, InGloveBox = 6, Outside = 9;

    private void SearchTheCar()
    {
        var search = Search(1, LevelManager_.SearchDone, carSeat, InsideCar.Ground);
        script.hiddenGameManager = search.Manager;
        var open = search.Part(InsideCar.GloveOpen).Hidden();
        var shut = search.Part(InsideCar.GloveShut);
        // Icons are fetched by number, so each index must be that thing's place in
        // InsideCar.Icons: 0 to 4 here, 5 to 8 in the next group.
        search.Group(
            (InsideCar.Glasses, InsideCar.Icons[0], LevelManager_.GlassesFound), (InsideCar.Cup, InsideCar.Icons[1], LevelManager_.CupFound),
            (InsideCar.Bottle, InsideCar.Icons[2], LevelManager_.BottleFound),
            (InsideCar.Lotion, InsideCar.Icons[3], LevelManager_.LotionFound), (InsideCar.Headphones, InsideCar.Icons[4], LevelManager_.HeadphonesFound));
        var home = search.Over(InsideCar.SmallKey);
        var key = search.Part(InsideCar.SmallKey).Hidden();
        var near = search.Part(InsideCar.GloveNear).Hidden();
        search.Group(
            (InsideCar.Umbrella, InsideCar.Icons[5], LevelManager_.UmbrellaFound), (InsideCar.KeyRing, InsideCar.Icons[6], LevelManager_.KeyRingFound),
            (InsideCar.Pencil, InsideCar.Icons[7], LevelManager_.PencilFound), (InsideCar.Pen, InsideCar.Icons[8], LevelManager_.PenFound));
        // These three have no property of their own in InsideCar. They are named by the strings
        // that Fill gives to Wanted, and the riddles below use the same strings.
        search.Group(InsideCar.View, ("car-cat", "CatFound"), ("car-tooth", "ToothFound"), ("car-dolls", "DollsFound"));
        search.Riddle("car-cat", "Pell_L2_Find_0");
        search.Riddle("car-tooth", "Pell_L2_Find_1");
        search.Riddle("car-dolls", "Pell_L2_Find_2");

        // Cut the list only when the groups are complete: 5 + 4 + 3 finds fill places 0 to 11, and
        // the range from 6 up to 9 takes the key ring, pencil and pen.
        var finds = search.Manager.HiddenGameObjects;
        foreach (var find in finds[..InGloveBox])
            find.HiddenGameObject!.Get<PushButton>()!.Clicked.Calls(script.EnableKeyForHiddengame);
        foreach (var find in finds[InGloveBox..Outside])
            find.HiddenGameObject!.Hide();
        (script.DrawEnbale, script.DrawDisable, script.hiddenDraw, script.keyForHiddenGame) =
            (open.Object, shut.Object, near.Object, key.Object);
        script.Inside = [.. finds[InGloveBox..Outside].Select(find => find.HiddenGameObject!)];
        GloveBox(shut, key.Touchable(), home);

        var hints = search.Manager.BaseHiddenGameHintManager!;
        foreach (var clue in hints.HintClueObjects)
        {
            // Numbers up to 8 move by FirstNumber and those from 9 by one more, so 8 and 9 end two
            // apart, at FirstNumber + 8 and FirstNumber + 10. KeyHint has to be the number left
            // free.
            clue.UniqueID += clue.UniqueID < Outside ? FirstNumber : FirstNumber + 1;        // the key has a number between them
            // Read after the shift above, so the order list holds the new number.
            clue.OrderIDs = [clue.UniqueID];
        }
        hints.FinalPos.Add(shut);
        // Inserted after the loop, or the key's own number would be shifted as well. Place 6 sets
        // its clue behind the six open finds and ahead of the things locked in the box.
        hints.HintClueObjects.Insert(InGloveBox,
            new() { Name = "key", UniqueID = KeyHint, Button = key.Button, HintType = HintType.Custom,
                DirectCollectID = 0, OrderIDs = [KeyHint] });
        search.Completed.Calls(script.CollectitemFromHiddenGame);
    }

    /// <summary>
    /// The key works in two ways: dropped on the shut box it starts the animation, whose OnStarted
    /// calls CompleteKeyDrag, and clicked it calls the same method directly. Both ways play the
    /// same sound, so change them together. The key must already carry an Image and a PushButton,
    /// and the box an Image.
    /// </summary>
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

/// <summary>Oriska lives in this car: dashboard and front bench, seen from the back seat in the morning sun.</summary>
internal sealed class InsideCar(int visit = 1) : CrowdedPlace(SurgeryLight.Garage, centimetre: 8f, above: 24, wanted: 12, visit)
{
    /// <summary>
    /// Glove, 350 by 124, is shared by the dashboard's frame and by the shut and open pictures, so
    /// they stay in line when it moves. Near covers Glove whole and reaches further right and down.
    /// </summary>
    private static readonly SKRect Glove = new(1130, 452, 1480, 576), Near = new(1120, 440, 1850, 850);

    private static readonly Material Dashboard = SurgeryMaterials.MintEnamel.Lit(-0.36f);

    /// <summary>
    /// View must stay above the paintings: static initialisers run in the order of the text, and
    /// those below call methods on it, so higher up they would find null.
    /// </summary>
    internal static readonly InsideCar View = new();
    public static Painting Ground { get; } = View.Background("inside-car");
    public static Painting Glasses { get; } = View.Find("car-glasses");
    public static Painting Cup { get; } = View.Find("car-cup");
    public static Painting Bottle { get; } = View.Find("car-bottle");
    public static Painting Lotion { get; } = View.Find("car-lotion");
    public static Painting Headphones { get; } = View.Find("car-headphones");
    public static Painting Umbrella { get; } = View.Find("car-umbrella");
    public static Painting SmallKey { get; } = View.Find("car-small-key");
    public static Painting GloveShut { get; } = View.Part("car-glove-shut");
    public static Painting GloveOpen { get; } = View.Part("car-glove-open");
    public static Painting GloveNear { get; } = View.Part("car-glove-near");
    public static Painting KeyRing { get; } = View.Part("car-key-ring");
    public static Painting Pencil { get; } = View.Part("car-pencil");
    public static Painting Pen { get; } = View.Part("car-pen");

    /// <summary>The things as the list shows them, in the order in which they are known.</summary>
    public static IReadOnlyList<Painting> Icons { get; } =
    [
        .. new[] { "glasses", "cup", "bottle", "lotion", "headphones", "umbrella" }.Select(name => View.Icon($"car-{name}")),
        ItemIcon.Of("list-key-ring", Finds.KeyRing), ItemIcon.Of("list-pencil", Finds.Pencil),
        ItemIcon.Of("list-pen", Finds.FountainPen),
    ];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(190, 180, 194), new(160, 148, 172));
        s.Lamp(420, 60, 620, new(255, 214, 170), 1, reach: 1200, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        c.Deep = 36;
        c.OnBack(Front);
        c.Boards = SurgeryMaterials.PinkEnamel;
        c.Over(1000, 424, 40, 8, Makings.Cloth(new(120, 150, 190)), Makings.Cloth(Makings.Cream));
        c.Held(330, 424, Holder.Basket(new(new(206, 154, 84), Grain.Wood, 1, 0.6f), 34, 10, 22), [Finds.Tulip, Finds.Rose, Finds.Clover, Finds.Sunflower, Finds.Toothbrush]);
        // The row stands at 424, on the ledge that Dash builds from 404 to 452; move both or
        // neither. The name given to Wanted counts, not the prop: the lemonade is what the search
        // fetches as the cup.
        c.Row(190, 1730, 424, Finds.Swan, Finds.Lighthouse, Finds.CrystalBall, Finds.Timer, Finds.Cactus, Finds.Lipstick, Finds.ToyCar, Finds.Bus,
            Finds.Hibiscus, Finds.Calendar, Finds.SugarBowl, Finds.Doughnut, Finds.EggCup,
            Finds.WavingCat.Wanted("car-cat"), Finds.Tooth.Wanted("car-tooth"), Finds.Lemonade.Wanted("car-cup"),
            Finds.Spectacles.Wanted("car-glasses"), Finds.NestingDolls.Wanted("car-dolls"));
        // One bench, and on it what somebody will put away one day.
        c.Boards = null;
        // The 54 repeats the depth inside Seat. From 40, a seat 1840 wide ends at 1880 and leaves
        // the same margin on the right of a 1920 picture.
        c.Front(40, 900, 54, Seat);
        c.Heap(new SKRect(70, 660, 1850, 890), Finds.Backpack, Finds.Tent, Finds.Doll, Finds.Basket, Finds.Banjo, Finds.Dress, Finds.Watermelon, Finds.Kimono, Finds.Picture,
            Finds.RunningShoe, Finds.Stethoscope, Finds.Boomerang, Finds.Syringe, Finds.Crayons, Finds.BalletShoes, Finds.Shuttlecock, Finds.Cheese, Finds.HairBow,
            Finds.Pizza, Finds.Newspaper, Finds.Capsules, Finds.Balloon, Finds.TableTennis, Finds.Egg, Finds.Iron, Finds.Cabbage, Finds.Pot, Finds.Envelope,
            CarFinds.ShortUmbrella.Wanted("car-umbrella"), Finds.Headphones.Wanted("car-headphones"),
            CarFinds.WaterBottle.Wanted("car-bottle"), Finds.Lotion.Wanted("car-lotion"), CarFinds.GloveBoxKey.Wanted("car-small-key"));
        c.Hook(964, 92, Finds.Bee, z: 12);
        c.Hook(110, 190, Finds.HandMirror);
        c.Hook(1850, 190, Finds.Plaster);
    }

    /// <summary>A cushion with a low back. It was turned round, for company.</summary>
    private static void Seat(Clay c)
    {
        // Model units, eight picture units to one: 1840 / 8 gives a width of 230 and a middle of
        // 115. Height runs upwards as negative y.
        const float wide = 1840 / 8f, deep = 54, middle = wide / 2;
        Material leather = SurgeryMaterials.PinkLeather.Lit(-0.12f), piping = SurgeryMaterials.Cream.Lit(-0.16f);
        // The back is 19 high about -5, so its top is at -14.5; the piping at -14.2 sits along
        // that edge.
        c.Block(leather.Lit(-0.2f), new(middle, -5, -deep - 3), new(wide, 19, 7), 3.4f);
        c.Rod(piping, 0.9f, 0.9f, 0, new(4, -14.2f, -deep), new(wide - 4, -14.2f, -deep));
        // Centred at 8 and 16 high, the cushion has its top at 0, which is why the seams below are
        // drawn at y = 0, half sunk in the leather.
        c.Block(leather, new(middle, 8, -deep / 2 + 1), new(wide + 1, 16, deep + 2), 3);
        for (var i = 1; i < 4; i++)
            c.Rod(leather.Lit(-0.4f), 0.5f, 0.5f, 0, new(3, 0, -i * deep / 4), new(wide - 3, 0, -i * deep / 4));
        // Thirteen seams make fourteen panels, each about 16.4 wide.
        for (var i = 1; i < 14; i++)
            c.Rod(leather.Lit(-0.4f), 0.5f, 0.5f, 0, new(i * wide / 14, 0, -2), new(i * wide / 14, 0, 3 - deep));
        c.Rod(piping, 1, 1, 0, new(2, 1, 1.4f), new(wide - 2, 1, 1.4f));
    }

    /// <summary>The glove box, shut, open and from near.</summary>
    protected override void Air(Scenery s)
    {
        // The names given to Apart in this method are those the View.Part calls ask for.
        s.Apart("car-glove-shut", p =>
        {
            p.Form(Glove, Dashboard.Lit(0.24f), 22);
            p.Sink(Glove.Shrink(12), 3, 16);
            p.Keyhole(Glove.MidX, Glove.MidY, 26, Material.Brass.Lit(0.2f));
            p.Later(q => q.Glow(Glove.MidX, Glove.MidY, 60, new(255, 226, 150), 0.5f));
        });
        s.Apart("car-glove-open", p =>
        {
            p.Fill(Glove, Tone.Shade.Lit(0.1f), 22);
            p.Hollow(Glove, 30, 22);
            // The lid hangs from just inside the lower edge, 566, to 636, and widens from 338 to
            // 390 on the way, so that it seems to come towards the viewer.
            p.Form($"M{Glove.Left + 6} {Glove.Bottom - 10}L{Glove.Right - 6} {Glove.Bottom - 10}"
                + $"L{Glove.Right + 20} {Glove.Bottom + 60}L{Glove.Left - 20} {Glove.Bottom + 60}Z",
                SurgeryMaterials.MintEnamel, 5, 10);
        });
        s.Apart("car-glove-near", p =>
        {
            // A box with a back, a floor that comes forward, and its lid hanging down before the seat.
            var cloth = new Material(new(122, 78, 96), Grain.Cloth);
            p.Plate(Near, SurgeryMaterials.MintEnamel, 30, 9);
            var inside = Near.Shrink(30);
            var back = new SKRect(inside.Left + 34, inside.Top + 20, inside.Right - 34, inside.Top + 120);
            p.Shape(inside, cloth.Lit(-0.4f), 16);
            p.Shape(back, cloth.Lit(-0.25f), 6);
            // The floor joins the foot of the back wall, at 590, to the wider front edge at 820.
            // The things below are placed by fixed numbers between those heights, so they do not
            // follow if Near is moved.
            p.Shape(Paths.Polygon(new(back.Left, back.Bottom), new(back.Right, back.Bottom), new(inside.Right, inside.Bottom), new(inside.Left, inside.Bottom)), cloth.Lit(0.16f));
            p.Hollow(inside, 40, 16);
            p.Form($"M{Near.Left + 14} {Near.Bottom - 12}L{Near.Right - 14} {Near.Bottom - 12}L{Near.Right + 4} {Near.Bottom + 52}L{Near.Left - 4} {Near.Bottom + 52}Z",
                SurgeryMaterials.MintEnamel.Lit(0.06f), 6, 12);
            // These four are painted into the near view and are no finds. The key ring, pencil and
            // pen are parts of their own, so that the search can hide and show them singly.
            p.Put(Finds.TreasureMap, 1360, 808, 220, Footing.Lying);
            p.Put(Finds.PointingGlove, 1240, 670, 160, Footing.Lying);
            p.Put(Finds.Bookmark, 1760, 660, 120, Footing.Lying);
            p.Put(Finds.TapeMeasure, 1704, 800, 88, Footing.Lying);
        });
        s.Apart("car-key-ring", p => p.Put(new Prop(Finds.KeyRing) { Turn = -12 }, 1450, 632, 130, Footing.Lying));
        s.Apart("car-pencil", p => p.Put(new Prop(Finds.Pencil) { Turn = 32 }, 1566, 806, 160, Footing.Lying));
        s.Apart("car-pen", p => p.Put(new Prop(Finds.FountainPen) { Turn = -20 }, 1620, 650, 140, Footing.Lying));
    }

    /// <summary>The windscreen with the garage behind it, and the dashboard below.</summary>
    private static void Front(Painter p)
    {
        p.Shape(SKRect.Create(1920, 1080), new Material(new(196, 172, 164), Grain.Cloth, 1, 0.8f));
        using (var screen = Paths.Parse(Screen))
        {
            using (p.Inside(screen))
                p.Blurred(GarageRoom.Ground, 130, -160, 1.25f, 4);
            p.Fill(screen, new SKColor(84, 62, 104).Fade(0.3f));
            p.Shining(screen, 0.5f);
            // Both gleams slant alike, 190 to the left over their height, and are cut off at the
            // edge of the glass.
            using (p.Inside(screen))
                foreach (var (x, wide) in new[] { (640f, 90f), (780, 26) })
                    using (var gleam = Paths.Polygon(new(x, 20), new(x + wide, 20), new(x + wide - 190, 430), new(x - 190, 430)))
                        p.SoftFill(gleam, SKColors.White.Fade(0.1f), 4);
        }
        // Reaches 20 past the picture on both sides, so the rounded corners fall outside it.
        p.Form(new SKRect(-20, 700, 1940, 1100), SurgeryMaterials.PinkLeather.Lit(-0.66f), 20);
        // Comes last because the dashboard's ledge, from 404, has to cover the straight foot of
        // the screen at 440.
        p.PutAt(Dash, Plan.X, Plan.Y, Plan.Unit, Footing.Free);
    }

    private const string Screen = "M150 440C170 130 280 40 440 30L1480 30C1640 40 1750 130 1770 440Z";

    private static readonly Elevation Plan = new(8, 960, 540);

    private static readonly Sculpture Dash = new(c =>
    {
        Material chrome = SurgeryMaterials.Chrome, cream = SurgeryMaterials.CreamEnamel.Lit(-0.1f), padded = SurgeryMaterials.PinkLeather.Lit(-0.3f);
        // One curve drawn twice round the windscreen: wide padding first, then a narrow chrome
        // strip set further forward.
        foreach (var (thick, z, material) in new[] { (20f, 0f, padded), (9, 2.4f, chrome) })
            Plan.Bend(c, material, thick, (146, 450, z), (160, 330, z), (196, 210, z), (280, 96, z), (430, 32, z), (700, 28, z), (1220, 28, z), (1490, 32, z), (1640, 96, z), (1724, 210, z), (1760, 330, z), (1774, 450, z));
        Plan.Bend(c, chrome, 7, (965, 20, 3), (965, 66, 5));
        Plan.Slab(c, padded.Lit(-0.2f), new(846, 42, 1084, 104), 4, 8, 3);
        Plan.Slab(c, Makings.Glass(new(150, 176, 190)), new(858, 52, 1072, 94), 7, 8.4f, 2);

        Plan.Slab(c, Dashboard, new(64, 414, 1856, 760), -14, 0, 5);
        Plan.Slab(c, Dashboard.Lit(0.2f), new(50, 404, 1870, 452), -10, 4, 2.8f);
        Plan.Slab(c, chrome, new(76, 590, 1844, 600), 0, 1, 0.5f);
        // A negative Shrink enlarges: the frame stands 20 outside Glove and the dark gap 5, so
        // both still show round the shut box.
        Plan.Slab(c, Dashboard.Lit(0.3f), Glove.Shrink(-20), -2, 1.6f, 3);
        Plan.Slab(c, Makings.Dark, Glove.Shrink(-5), 0, 2, 2);

        // The dials sit under a hood of their own.
        Plan.Disc(c, Dashboard.Lit(0.26f), 505, 560, 172, -2, 3, 1.4f);
        // The needle is modelled upright and rolled to its reading, 40 one way and 50 the other.
        // The ball covers its pivot.
        foreach (var (x, hand) in new[] { (428f, 40f), (582, -50) })
        {
            c.Gauge(chrome, cream, Plan.At(x, 528, 3), 8.4f);
            using (Plan.From(c, x, 528, 5.6f, roll: hand))
                c.Rod(Makings.Glaze(Makings.Red), 0.6f, 0.2f, 0, new(0, 1, 0), new(0, -5.6f, 0));
            c.Ball(chrome, Plan.At(x, 528, 5.6f), 1);
        }

        // The radio.
        Plan.Slab(c, cream, new(786, 466, 1044, 584), -1, 2.4f, 1.8f);
        // Each layer of the radio ends a little further forward, scale 2.8, marks 3, pointer 3.3;
        // at equal depth they would run into one another.
        Plan.Slab(c, Makings.Glaze(new(244, 196, 120)) with { Glow = 0.3f }, new(812, 480, 1018, 510), 1.6f, 2.8f, 0.6f);
        for (var x = 824f; x < 1012; x += 18)
            Plan.Slab(c, Makings.Dark, new(x, 488, x + 2, 502), 2.6f, 3, 0.1f);
        Plan.Slab(c, Makings.Glaze(Makings.Red), new(926, 482, 931, 508), 2.6f, 3.3f, 0.2f);
        for (var i = 0; i < 4; i++)
        {
            Plan.Disc(c, chrome, 836 + i * 52, 546, 17, 2, 5, 0.5f);
            Plan.Slab(c, Makings.Dark, new(834 + i * 52, 532, 838 + i * 52, 546), 4.8f, 5.3f, 0.1f);
        }

        // Holds to the end of the model, so whatever is added below is placed from the wheel's hub
        // and tilted with it. The spokes end at 24.6, inside the rim.
        using var column = Plan.From(c, 505, 648, 12, nod: -8);
        c.Ring(cream, default, 25.6f, 2.5f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(chrome, 0.9f, 0.9f, 0, new(side * 4, 0, 0.4f), new(side * 14, 1.4f, -0.6f), new(side * 24.6f, 0.4f, 0));
        c.Ball(cream, default, new Vector3(6.4f, 6.4f, 2.6f));
        c.Ball(SurgeryMaterials.PinkEnamel, new(0, 0, 1.8f), new Vector3(3.6f, 3.6f, 1.8f));
    });
}

/// <summary>What only this car holds.</summary>
internal static class CarFinds
{
    public static Sculpture WaterBottle { get; } = new(c =>
    {
        c.Turned(Makings.Glass(new(96, 176, 214)), "M0 0L4 0C4.6 -1 4.6 -14 4 -15.4C3 -17.4 1.9 -18 1.9 -20L0 -20Z", 0.4f);
        // At 4.75 the band stands just proud of the glass, which bulges to about 4.45.
        c.Turned(SurgeryMaterials.PinkEnamel, "M0 -5L4.75 -5L4.75 -10L0 -10Z", 0.2f);
        c.Turned(Makings.Glaze(Makings.Navy), "M0 -19.6L2.2 -19.6L2.2 -22.6L0 -22.6Z", 0.3f);
    });

    /// <summary>For small cars.</summary>
    public static Sculpture ShortUmbrella { get; } = new(c =>
    {
        // Shrinks about the origin, so the foot of the shared umbrella stays where it was.
        using (c.At(0, 0, 0, scale: 0.6f))
            c.Put(Finds.Umbrella);
    });

    public static Sculpture GloveBoxKey { get; } = new(c =>
    {
        c.Ring(Material.Brass, new(0, -9.4f, 0), 2.2f, 0.65f);
        c.Rod(Material.Brass, 0.7f, 0.6f, 0, new(0, -7.4f, 0), new(0, 0, 0));
        // Two teeth, reaching from 0.2 to 2.2 sideways, so their roots are buried in the shaft.
        foreach (var y in new[] { -0.6f, -2.4f })
            c.Block(Material.Brass, new(1.2f, y, 0), new(2, 1, 0.9f), 0.2f);
        c.Bow(Makings.Cloth(Makings.Red), new(0, -7, 0.6f), 1.8f);
    });
}
