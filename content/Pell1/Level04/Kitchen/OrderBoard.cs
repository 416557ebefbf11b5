/*
 * Lays out a cooking game in which guests' orders are put together from ingredients on three
 * plates. Three tables drive it and are tied by name: Orders lists keys of Dishes, and each recipe
 * there lists names from Things. Arrange turns them into slips, plates and ingredients and hands
 * these to OrderGame, which gets its timing bars, sounds and pointer here as well. The paintings
 * are drawn in code, and Ground shares PlaceOf with the ingredients so that the dishes painted on
 * it lie under them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The pass of the hotel's kitchen: fourteen things, three plates, and guests who have no time.</summary>
public sealed class OrderBoard : MiniGameDesign
{
    private const int ThingSize = 150, PlateSize = 240;

    /// <summary>
    /// The index matters as well as the name: it picks the place on the shelves and the dish
    /// painted beneath. Recipes find their things by exact name, so a renamed thing must be renamed
    /// there too.
    /// </summary>
    private static readonly (string Name, Sculpture Look)[] Things =
    [
        ("Bun", Dinners.Bun), ("Meat", Finds.Ham), ("Salad", Finds.Cabbage), ("Tomato", Finds.Tomato), ("Cheese", Finds.Cheese),
        ("Cucumber", Finds.Cucumber), ("Ice", Dinners.Ice),
        ("Sausage", Dinners.Sausage), ("Dough", Dinners.Lump), ("Noodles", Dinners.Noodles), ("Water", Dinners.Water),
        ("Lemon", Finds.Lemon), ("Grapes", Finds.Grapes), ("Cocoa", Finds.Chocolate),
    ];

    /// <summary>What each dish is made of, and what it looks like.</summary>
    private static readonly Dictionary<string, (string Recipe, Sculpture Look)> Dishes = new()
    {
        ["Burger"] = ("Bun Meat Salad", Finds.Burger), ["Cucumber"] = ("Cucumber Ice", Dinners.ColdCucumber),
        ["Salate"] = ("Salad Tomato", Dinners.Salad),
        ["HotDog"] = ("Bun Sausage", Finds.HotDog), ["Pizza"] = ("Dough Tomato Cheese", Finds.Pizza),
        ["WholeCheese"] = ("Cheese Grapes", Dinners.CheeseAndGrapes),
        ["CupNoodle"] = ("Noodles Water", Dinners.NoodleSoup), ["Coke"] = ("Lemon Water Ice", Finds.Lemonade),
        ["CupSalade"] = ("Salad Cucumber Lemon", Dinners.CupOfSalad),
        ["ChocoStick"] = ("Cocoa Dough", Dinners.ChocolateSticks),
    };

    /// <summary>The first one is for learning.</summary>
    private static readonly (string Dishes, float Seconds)[] Orders =
    [
        ("HotDog", 0), ("Salate", 18), ("Cucumber Coke", 26), ("Pizza ChocoStick", 26), ("CupNoodle CupSalade", 24),
        ("Burger WholeCheese Coke", 34), ("Pizza Burger ChocoStick", 32),
    ];

    private static readonly Sculpture GuestPlate = new(c =>
    {
        c.Turned(HotelMaterials.Enamel.Lit(0.1f), "M0 0L7 0L13.6 -2.2L13.6 -3L8 -1.2L0 -1.2Z", 0.3f);
        c.Hoop(HotelMaterials.Gold, -2.6f, 13, 0.35f);
        c.Hoop(HotelMaterials.Gold, -1.3f, 7.8f, 0.25f);
    });

    private static readonly Painting Plate = Cutout.Piece("order-plate", PlateSize, 170, p =>
        p.PutAt(GuestPlate.Seen(above: 34), PlateSize / 2f, 100, 7.6f), brightness: 1);

    /// <summary>
    /// 40 wider and 30 higher than the plate and centred on the same point, so the glow reaches 20
    /// past it at each side and 15 above and below.
    /// </summary>
    private static readonly Painting PlateGlow = Cutout.Piece("order-plate-glow", PlateSize + 40, 200, p =>
    {
        using var rim = Paths.Oval(new SKRect(28, 40, PlateSize + 12, 174));
        p.Line(rim, new(255, 214, 110), 13);
        p.Shining(Paths.Oval(new SKRect(20, 32, PlateSize + 20, 182)));
    }, brightness: 1);

    private static readonly Painting Slip = Cutout.Piece("order-slip", 290, 700, p =>
    {
        var sheet = new SKRect(12, 26, 272, 684);
        p.Shadow(sheet, 9, 0.7f);
        p.Form(sheet, Material.Parchment.Of(new(252, 244, 222)), 5);
        for (var y = 92f; y < 660; y += 52)                                    // off a waiter's pad
            p.Line(sheet.Left + 8, y, sheet.Right - 8, y, new SKColor(120, 150, 176).Fade(0.35f), 2);
        p.Line(52, sheet.Top + 4, 52, sheet.Bottom - 4, new SKColor(200, 84, 80).Fade(0.5f), 2);
        p.Form(new SKRect(110, 4, 174, 48), Material.Steel, 8);
    }, brightness: 0.95f);

    private static readonly Painting Steam = Cutout.Piece("order-steam", 26, 480,
        p => p.Blend(Paths.Box(new SKRect(4, 4, 22, 476), 9), new SKPoint(0, 0), new SKPoint(0, 480),
            new(255, 250, 240), new(255, 226, 180)),
        brightness: 1);

    private static readonly Painting LastSteam = Cutout.Piece("order-last-steam", 26, 480,
        p => p.Blend(Paths.Box(new SKRect(4, 4, 22, 476), 9), new SKPoint(0, 0), new SKPoint(0, 480),
            new(255, 70, 50), new(255, 160, 90)),
        brightness: 1);

    /// <summary>
    /// The same lines are drawn twice, 20 wide in cream and then 12 in red, which leaves a pale
    /// edge of 4 around the red.
    /// </summary>
    private static readonly Painting Cross = Cutout.Piece("order-cross", 90, 90, p =>
    {
        using var cross = Paths.Parse("M22 22L68 68M68 22L22 68");
        p.Line(cross, new(250, 240, 220), 20);
        p.Line(cross, new(200, 44, 40), 12);
    }, brightness: 1);

    private static readonly Painting Tick =
        Cutout.Piece("order-tick", 64, 64, p => p.Line(Paths.Parse("M10 34L26 50L54 12"), new(64, 150, 80), 11), brightness: 1);

    public static Painting Ground { get; } = BoardPlate.Of("order-ground", HotelLight.Kitchen, p =>
    {
        p.Blocks(new SKRect(0, 0, 1260, 330), HotelMaterials.CreamTile.Lit(0.1f), 92, 56, 3, 0.5f, 0.05f, 3);
        var hatch = new SKRect(40, 26, 850, 206);
        p.Form(hatch.Shrink(-16), Makings.Glaze(new(214, 84, 70)), 8);
        p.Blend(hatch, new(226, 150, 84), new(190, 98, 54), new(96, 44, 40));
        p.Shining(Paths.Box(hatch), 0.4f);
        p.Hollow(hatch, 30);
        // Clipped to the hatch, so no pan hangs out over its frame. The remainders vary height and
        // size: pan 1 hangs at 178 - 2 * 16 = 146 with size 186 - 3 * 14 = 144.
        using (p.Inside(hatch))
            for (var i = 0; i < 7; i++)
                p.Put(Cooking.Pan, 100 + i * 116, 178 - i * 5 % 3 * 16, 186 - i * 7 % 4 * 14, Footing.Hanging);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 6;
            plan.Slab(c, Makings.Glaze(new(112, 190, 182)) with { Gloss = 0.25f }, new SKRect(-20, 232, 1280, 440), -2, 1, 0.6f);
            // The step of 122 is the one PlaceOf uses between rows; change both together or the
            // things leave their shelves.
            for (var row = 0; row < 4; row++)       // a shelf for each row of dishes
                plan.Slab(c, Material.Oak.Lit(0.24f + row % 2 * 0.05f) with { Strength = 0.3f }, Paths.Rect(-20, 418 + row * 122, 1300, 120), -2, 1.6f + row * 0.3f, 0.8f);
        });
        // PlaceOf divides whole numbers: thing 12 is in row 12 / 5 = 2, column 2, and 12 / 10 = 1
        // adds half a column, giving x = 92 + 336 + 84 = 512 and y = 486 + 244 = 730.
        for (var i = 0; i < Things.Length; i++)
            p.PutAt(Cooking.Dish(i).Seen(above: 30), PlaceOf(i).X, PlaceOf(i).Y + 44, 6, Footing.Lying);
        p.Form(new SKRect(872, 70, 986, 640), Makings.Glaze(new(86, 112, 176)), 16);
        p.Engrave("game-icons:hourglass", 929, 106, 46, new(236, 214, 170), 0, 1);
    });

    public override int HeartCount => 0;

    /// <summary>Five in a row, and the last row in the gaps.</summary>
    private static SKPoint PlaceOf(int thing) => new(92 + thing % 5 * 168 + thing / 10 * 84, 486 + thing / 5 * 122);

    protected override void Arrange()
    {
        var game = Field.Add<OrderGame>();
        // The practice order, with its 0 seconds, is not counted, so seven orders make six waves.
        game.Waves = Orders.Length - 1;
        (game.AudioManager,
            game.WinSound) =
                (Audio(InterfaceSounds.SmallClick, HouseSounds.ShipBell, HouseSounds.GlassClink, HouseSounds.LockNotch),
            Use(InterfaceSounds.Hint));
        // Four bars stand side by side on the blue panel from Ground, 24 apart from 893 to 965.
        // The fourth is the red one.
        for (var i = 0; i < 4; i++)
        {
            var steam = Put($"steam {i}", i == 3 ? LastSteam : Steam, new(893 + i * 24, 386));
            // With the pivot in the middle of one end, a change of the bar's height leaves that
            // end where it is.
            steam.Object.Box!.MovePivot(new(0.5f, 0));
            game.Steam.Add(steam);
        }
        // The slips all lie in the same spot and SlipOf hides each one, so showing two at once
        // would stack them.
        for (var i = 0; i < Orders.Length; i++)
            game.Orders.Add(SlipOf(i));
        // One touch area serves whichever slip is showing, as the slips themselves are made with
        // Spot rather than Touchable.
        Touchable("slip", new(1126, 412), 270, 660).Add<OrderSlip>();
        // Three plates are enough because no order asks for more than three dishes.
        for (var i = 0; i < 3; i++)
            game.Plates.Add(PlateAt($"plate {i}", new(160 + i * 280, 322)));
        // Keeps the order of Things, so an index into Ingredients is also an index into that
        // table.
        for (var i = 0; i < Things.Length; i++)
            game.Ingredients.Add(ThingAt(i, PlaceOf(i)));
        game.Pointer = Spot("pointer", new(0, 0), ThingSize);
        Put("ring", Knobs.Halo("order-pointer", 160, new(255, 230, 130)), new(ThingSize / 2f, ThingSize / 2f), on: game.Pointer);
    }

    /// <summary>
    /// Every plate carries a picture of each dish, all unlit at first and laid over one another, so
    /// serving a dish needs no new object during play.
    /// </summary>
    private ServingPlate PlateAt(string name, SKPoint middle)
    {
        var item = Touchable(name, middle, PlateSize, 170);
        var plate = item.Add<ServingPlate>();
        var centre = new SKPoint(PlateSize / 2f, 85);
        plate.Glow = Unlit("chosen", PlateGlow, centre, item);
        Put("plate", Plate, centre, on: item);
        foreach (var (dish, _) in Dishes)
            plate.Dishes.Add(Unlit(dish, Dish(dish), new(centre.X, 62), item));
        return plate;
    }

    /// <summary>
    /// Glow, picture and cross sit inside the item and use its own measure, where the middle is 75,
    /// 75. The flyer is given no parent and takes the place on the board instead, so it can travel
    /// without dragging the ingredient along.
    /// </summary>
    private Ingredient ThingAt(int number, SKPoint middle)
    {
        var item = Touchable($"thing {Things[number].Name}", middle, ThingSize, ThingSize);
        var thing = item.Add<Ingredient>();
        thing.Name = Things[number].Name;
        thing.Glow =
            Unlit("picked", Knobs.Halo("order-picked", 150, new(255, 204, 112)), new(ThingSize / 2f, ThingSize / 2f), item);
        Put("thing", Thing(number), new(ThingSize / 2f, ThingSize / 2f), on: item);
        thing.Wrong = Unlit("wrong", Cross, new(ThingSize / 2f, ThingSize / 2f), item);
        thing.Flyer = Unlit($"flying {thing.Name}", Thing(number), middle);
        return thing;
    }

    /// <summary>Each dish, and below it what belongs to it.</summary>
    private GuestOrder SlipOf(int number)
    {
        var item = Spot($"order {number}", new(1126, 412), 700);
        item.Hide();
        Put("slip", Slip, new(350, 350), on: item);
        var order = item.Add<GuestOrder>();
        order.Seconds = Orders[number].Seconds;
        var names = Orders[number].Dishes.Split(' ');
        for (var i = 0; i < names.Length; i++)
        {
            // Dishes stand at 130, 338 and 546, the last with its ingredients at 648. A fourth
            // would start at 754, past the slip's 700.
            var y = 130 + i * 208;
            List<string> recipe = [.. Dishes[names[i]].Recipe.Split(' ')];
            Put($"dish {i}", Dish(names[i]), new(342, y), on: item);
            for (var part = 0; part < recipe.Count; part++)
            {
                // Centres the row under its dish: two parts land at 304 and 380, three at 266, 342
                // and 418. FindIndex gives -1 for a name missing from Things, and Thing would then
                // throw.
                var small = Put($"thing {i} {part}", Thing(Array.FindIndex(Things, thing => thing.Name == recipe[part])),
                    new(342 + (part - (recipe.Count - 1) / 2f) * 76, y + 102), on: item);
                // Half of 150 is 75, which just fits the step of 76 between neighbours.
                small.Object.LocalScale = new(0.5f);
                // One flat list for the whole slip, dish after dish: an order for Burger,
                // WholeCheese and Coke gathers 3 + 2 + 3 = 8 pictures.
                order.Recipes.Add(small);
            }
            order.Dishes.Add(new() { Name = names[i], Recipe = recipe, Tick = Unlit($"tick {i}", Tick, new(436, y - 36), item) });
        }
        return order;
    }

    private static Painting Thing(int number) =>
        Cutout.Piece($"order-{Things[number].Name.ToLowerInvariant()}", ThingSize, ThingSize,
        p => Lay(p, Things[number].Look, ThingSize / 2f, 132, 116), brightness: 0.95f);

    /// <summary>
    /// The extra "dish" in the name keeps the Cucumber dish apart from the Cucumber ingredient,
    /// which would otherwise share one picture name.
    /// </summary>
    private static Painting Dish(string name) => Cutout.Piece($"order-dish-{name.ToLowerInvariant()}", 150, 130,
        p => Lay(p, Dishes[name].Look, 75, 122, 118), brightness: 0.95f);

    /// <summary>As large as fits, and seen from where the cook stands.</summary>
    private static void Lay(Painter p, Sculpture thing, float x, float foot, float size)
    {
        // Wide things are scaled down by their height over their width: one twice as wide as high
        // gets half of size, 116 becoming 58, so its width stays within 116. Tall ones keep the
        // full size.
        var seen = thing.Seen(above: 24);
        p.Put(seen, x, foot, size * MathF.Min(1, seen.Bounds.Height / seen.Bounds.Width), Footing.Lying);
    }
}
