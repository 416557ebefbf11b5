/*
 * Runs the bar, where a missing bottle has to be put back before a game of mixing and serving
 * drinks can be won. AtBar wires the close shot: the dropped bottle uncovers the area that starts
 * the game, and the end of the game changes who is in the room and leaves a handle to take.
 * DrinksGame turns the table Evening into parties for Manager and lays out guests, glass and
 * bottles. BarNear and BehindTheBar sculpt the two views. Drinks are numbers made of colour bits
 * throughout, and these numbers also serve as places in the lists of pictures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_23;
using Pell_Common.Pell_Level_23.MiniGame_02;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Set by AtBar and null until then.
    /// </summary>
    private MiniGame drinks = null!;

    /// <summary>The liftman has to serve, and can't go before all have had their drink. One bottle is missing.</summary>
    private void AtBar()
    {
        var far = inn.Part(InnRoom.YellowBottle).Hidden();
        // The liftman has two pictures, and so do the guests at the front. The end of the game
        // swaps them, so the hidden ones have to be made here first.
        var (pours, sits, crowd) = (inn.Part(InnRoom.LiftmanPours), inn.Part(InnRoom.LiftmanSits).Refuses("Pell_L23_LiftmanCoffee", Coffee).Hidden(), inn.Part(InnRoom.Crowd));
        var (guest, winner) = (inn.Part(InnRoom.Bear).Talks().Says(Line(46)).Refuses("Pell_L23_BearCoffee", Coffee).Refuses("Pell_L23_Neat", Elderflower), inn.Part(InnRoom.Winner).Talks().Says(Line(47)).Refuses("Pell_L23_BearCoffee", Coffee).Hidden());
        Afterwards(inn, InnRoom.Bar.Area, "Pell_L23_Bar_Done");
        var bar = ZoomShot(31, inn.Area(InnRoom.Bar), BarNear.Ground).Refuses("Pell_L23_LiftmanCoffee", Coffee);
        // Liftman and crowd stand before the bar, so they are joined to its trigger and don't
        // block the way into the shot.
        pours.PartOf(bar.Trigger);
        crowd.PartOf(bar.Trigger);
        var handle = inn.Collectable(Handle, InnRoom.Handle).Hidden();
        bar.Area(BarNear.Blackboard).Says("Pell_L23_Blackboard");
        var fill = StepsIn(34, bar);
        var bottle = bar.Part(BarNear.Yellow).Hidden();
        // Gap and serves cover the same rectangle, and only one is visible at a time. Before the
        // drop it takes the bottle; afterwards it opens the game.
        var gap = bar.Spot("gap", BarNear.Bottles);
        var serves = bar.Area("three bottles and a glass", BarNear.Bottles).Refuses("Pell_L23_Serve").Hidden();
        bar.Greets(Line(44), of: gap);
        // The bottle also appears in the wide view through far, so both pictures agree.
        fill.Drop(Elderflower, gap).Says(Line(44)).Sounds(HouseSounds.GlassClink).Plays(0.6f, clip => clip.Appear(bottle, 0, 0.3f)).Hides(gap).Shows(serves, far).Started.Says("Pell_L23_Serve");
        drinks = MiniGame(2, serves, BehindTheBar.Ground, new DrinksGame()).Tips("Pell_L23_Hint_Drinks", "Pell_L23_Hint_Drinks_2");
        var game = drinks.Rules<Manager>();
        drinks.Says(game.WantsTwoMore, "Pell_L23_TwoMore").Says(game.WantsOneMore, "Pell_L23_OneMore").Says(game.PouredAway, "Pell_L23_PouredAway").Says(game.SentBack, "Pell_L23_SentBack");
        drinks.Manager.OnMiniGameCompleted.Calls(script.BG5MinigameHasCompleted);
        // Hides the bar's close shot as well, so the game can't be started again from there once
        // it is won.
        script.BG5MiniGameEndState.Hides(bar, guest, crowd, pours).Shows(handle, winner, sits);
    }
}

/// <summary>Guests wait below lanterns in the colour of their drink. Three bottles, one glass, and a bear with a bucket.</summary>
public sealed class DrinksGame : MiniGameDesign
{
    /// <summary>
    /// One bit for each syrup, so a mixture is the sum of its parts: red 1 and blue 2 give violet
    /// 3, blue 2 and yellow 4 give green 6, all three give brown 7. Broad is no ordinary kind of
    /// guest, and every lookup by kind treats it separately.
    /// </summary>
    private const int Red = 1, Blue = 2, Yellow = 4, Violet = Red | Blue, Green = Blue | Yellow, Brown = Red | Blue | Yellow, Broad = -1, Seats = 3;

    private const float Unit = 3.05f;

    /// <summary>
    /// One row for each party, in the order they arrive. A seat may appear only once in a row and
    /// must stay below Seats. The pictures of drinking guests are derived from this table, so it
    /// has to stay above them.
    /// </summary>
    private static readonly (float Patience, (int Seat, int Kind, int Drink)[] Orders)[] Evening =
    [
        (40, [(1, Guests.Fox, Violet)]),
        (26, [(0, Guests.Owl, Green)]),
        (28, [(2, Guests.Hare, Violet), (0, Guests.Frog, Green)]),
        (26, [(1, Guests.Snail, Brown), (2, Guests.Fox, Violet)]),
        (28, [(0, Guests.Hare, Green), (1, Guests.Owl, Brown), (2, Guests.Frog, Violet)]),
        (36, [(0, Guests.Snail, Green), (1, Broad, Brown), (2, Guests.Fox, Violet)]),
    ];

    public override Painting Heart { get; } = Hearts.Of("paper-lantern", new Prop(InnClay.Lantern(new(255, 120, 70))));

    protected override void Arrange()
    {
        var game = Field.Add<Manager>();
        (game.Marker, game.Waves) = (LevelManager_23.DrinksGameWon, Evening.Length);
        game.AudioManager = Audio([InterfaceSounds.Refused, HouseSounds.GlassClink, InnSounds.Pours, HouseSounds.Cloth, HouseSounds.WaterDrop, .. Chimes.Notes.Take(4), .. Chimes.Notes.Take(4)]);
        game.WinSound = Use(InnSounds.Squeeze);
        Field.Add<BrindleCove.Engine.ClipArea>();        // lanterns hang from higher than one sees
        // The order of laying out is the order of depth: the room, then the guests, then the
        // counter that hides their lower halves, then glass and bottles on top of it.
        Put(BehindTheBar.Ground);
        // Added in the order of the seats, so a guest's place in the list equals the Seat named in
        // an order.
        for (var seat = 0; seat < Seats; seat++)
            game.Guests.Add(Place(seat));
        // The broad guest needs three glasses where others need one. NotYet holds his looks after
        // the first and the second, so its length has to stay one below that number.
        foreach (var (patience, orders) in Evening)
            game.Parties.Add(new()
            {
                Patience = patience,
                Orders = [.. orders.Select(order => new Order { Seat = order.Seat, Drink = order.Drink, Glasses = order.Kind == Broad ? 3 : 1, Waits = Use(Waiting(order.Kind)), WaitsOn = order.Kind == Broad ? [.. NotYet.Select(Use)] : [], Drinks = Use(Drinking(order.Kind, order.Drink)) })],
            });
        Put(BehindTheBar.Counter);
        Bottles(game);
    }

    private Character Place(int seat)
    {
        // Middles at 215, 540 and 865 with a width of 320, which leaves 5 pixels between
        // neighbours.
        var guest = Touchable($"guest {seat}", new(215 + seat * 325, 400), 320, 400).Add<Character>();
        guest.Lantern = guest.Object.AddChild("lantern");
        guest.Lantern.AddBox().Stretch();
        Put("thread", Thread, new(160, -319), on: guest.Lantern);
        // Added by number of the mix, starting at 0, so a drink's number finds its light directly.
        // The thread above ends at -319 + 170 = -149, just where the lantern's hook begins.
        foreach (var (mix, light) in Lights.Index())
            guest.Lights.Add(Unlit($"lantern {mix}", light, new(160, -70), guest.Lantern));
        guest.Figure = guest.Object.AddChild("figure");
        guest.Figure.AddBox().Stretch();
        // The fox is only a first picture. Each order brings its own, and all are painted in the
        // same size, so they can take each other's place.
        guest.Picture = Put("looks", Waiting(Guests.Fox), new(160, 262), on: guest.Figure);
        return guest;
    }

    private void Bottles(Manager game)
    {
        var glass = Put("glass", Empty, new(700, 660), takesHits: true);
        game.Glass = glass.Object.Add<Glass>();
        game.Glass.Looks.Add(glass);
        // Look 0 is the empty glass added above, so look n shows mix n; raspberry and blueberry
        // together are look 3. Full needs an entry for each number up to 7, or this loop fails.
        for (var mix = Red; mix <= Brown; mix++)
            game.Glass.Looks.Add(Unlit($"mix {mix}", Full[mix], new(Empty.Width / 2f, Empty.Height / 2f), game.Glass.Object));
        foreach (var (i, (name, x)) in new[] { ("raspberry", 250f), ("blueberry", 380), ("elderflower", 510) }.Index())
        {
            var bottle = Put(name, Syrups[i], new(x, 626), takesHits: true).Object.Add<Bottle>();
            // Gives 1, 2 and 4, the values of Red, Blue and Yellow. The names above and the syrups
            // therefore have to keep this order.
            bottle.Colour = 1 << i;
            bottle.Splash = Unlit("splash", Splashes[i], new(Syrups[i].Width / 2f, -26), bottle.Object);
        }
    }

    private static readonly Painting Thread = Cutout.Piece("thread-of-a-lantern", 8, 340, p => p.Line(4, 0, 4, 340, new(60, 36, 40), 3), brightness: 1),
        Empty = GlassOf("empty", null);

    private static readonly Painting[]
        Lights = [.. InnClay.Mixes.Select((colour, mix) => Cutout.Piece($"lantern-for-drink-{mix}", 170, 190, p =>
        {
            p.Later(q => q.Glow(85, 96, 84, colour, 0.5f));
            p.PutAt(InnClay.Lantern(colour), 85, 16, 3.3f, Footing.Free);
        }, brightness: 1))],
        Full = [.. InnClay.Mixes.Select((colour, mix) => GlassOf($"drink-{mix}", colour))],
        Syrups = [.. new[] { "raspberry", "elderberry", "flower-emblem" }.Select((sign, i) => Cutout.Piece($"syrup-{i}", 110, 216, p => p.PutAt(PlatformFinds.Bottle(InnClay.Syrups[i], sign), 55, 204, 7, Footing.Free), brightness: 1))],
        Splashes = [.. InnClay.Syrups.Select((colour, i) => Cutout.Piece($"splash-{i}", 60, 60, p => p.Later(q => q.Glow(30, 30, 26, colour, 0.9f)), brightness: 1))];

    /// <summary>
    /// Painted once, when the class is first used. A kind that is ordered in Evening but missing
    /// here makes Waiting throw.
    /// </summary>
    private static readonly Dictionary<int, Painting> waiting = new[] { Broad, Guests.Fox, Guests.Hare, Guests.Owl, Guests.Frog, Guests.Snail }
        .ToDictionary(kind => kind, kind => Look($"guest-{(kind == Broad ? "broad" : kind)}-waits", kind == Broad ? Bear.In(Bear.AtTable) : Guests.In(kind)));

    /// <summary>One glass is a lick. He shows them empty, and means it.</summary>
    private static readonly Painting[] NotYet = [.. new[] { 1, 2 }.Select(glasses => Look($"broad-guest-after-{glasses}", BroadGuest.AfterGlasses(glasses)))];

    /// <summary>
    /// Twelve orders hold ten different pairs. Distinct is needed because ToDictionary throws on a
    /// repeated key, and the fox alone asks for violet three times.
    /// </summary>
    private static readonly Dictionary<(int, int), Painting> drinking = Evening.SelectMany(party => party.Orders).Select(order => (order.Kind, order.Drink)).Distinct()
        .ToDictionary(order => order, order => Look($"guest-{(order.Kind == Broad ? "broad" : order.Kind)}-drinks-{order.Drink}",
            order.Kind == Broad ? BroadGuest.WithBucket(InnClay.Mixes[order.Drink]) : Guests.In(order.Kind, InnClay.Mixes[order.Drink], nod: -10)));

    private static Painting Waiting(int kind) => waiting[kind];

    private static Painting Drinking(int kind, int drink) => drinking[(kind, drink)];

    /// <summary>
    /// The feet are put 30 units, or 91.5 pixels, below the lower edge of the picture, so the guest
    /// is cut off there.
    /// </summary>
    private static Painting Look(string name, Sculpture guest) => Cutout.Piece(name, 440, 520, p => p.PutAt(guest, 220, 520 + 30 * Unit, Unit, Footing.Free), brightness: 1);

    /// <summary>
    /// Without a colour the glass stays empty. Both kinds share size and footing, so a mix lies
    /// exactly over the empty glass.
    /// </summary>
    private static Painting GlassOf(string name, SKColor? drink) => Cutout.Piece($"glass-{name}", 130, 170, p => p.PutAt(Guests.Glass(drink).Seen(0, 14), 65, 156, 9, Footing.Free), brightness: 1);
}

/// <summary>Red, blue, and a ring on the wood where the yellow one stood.</summary>
internal sealed class BarNear() : InnNear(560, 600, centimetre: 9, above: 13)
{
    /// <summary>
    /// The upper face of the counter: the slab is 8 thick around Top + 4, and what stands on it is
    /// placed at this height.
    /// </summary>
    private const float Top = 20;

    private static readonly BarNear View = new();
    public static Painting Ground { get; } = View.Background("bar-near");
    public static Painting Yellow { get; } = View.Part("yellow-bottle-in-its-gap");
    public static Painting Blackboard { get; } = View.Detail("blackboard-near");

    public static readonly SKRectI Bottles = SKRectI.Create(300, 250, 560, 380);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(InnClay.Honey.Lit(0.1f), new(0, Top + 4, 0), new(170, 8, 62), 3);
            for (var i = 0; i < 9; i++)
                c.Block(InnClay.Bottle.Lit(i % 2 * 0.07f) with { Grain = Grain.Wood }, new(i * 19 - 76, Top + 34, 22), new(18.6f, 54, 4), 1.4f);
            // The ring shares its x of 15 and its z of 4 with the missing bottle, which therefore
            // lands right on its mark.
            using (c.At(15, Top - 0.6f, 4))
                c.Hoop(InnClay.Honey.Lit(-0.4f), 0, 6.4f, 0.7f);
        });
        set.Named("blackboard-near", InnClay.Blackboard, 44, Top - 42, -34, -8, scale: 0.62f);
        set.Put(PlatformFinds.Bottle(InnClay.Syrups[0], "raspberry"), -24, Top, 0, 8, scale: 1.4f);
        set.Put(PlatformFinds.Bottle(InnClay.Syrups[1], "elderberry"), -5, Top, 2, -6, scale: 1.4f);
        set.Put(Guests.Glass(null), 38, Top, 8, scale: 1.3f);
        set.Put(Guests.Glass(InnClay.Mixes[3]), -50, Top, 4, scale: 1.3f);
        set.Apart("yellow-bottle-in-its-gap", PlatformFinds.Elderflower, 15, Top, 4, -4, scale: 1.4f);
    }
}

/// <summary>How the liftman sees the ball: a strip of wood, and beyond it everybody who is thirsty.</summary>
internal sealed class BehindTheBar() : SmallSet(InnNear.Light, centimetre: 6, above: 10, far: 320)
{
    private static readonly BehindTheBar View = new();
    public static Painting Ground { get; } = View.Background("behind-the-bar");
    public static Painting Counter { get; } = View.Part("counter-from-behind");

    protected override void Behind(Painter p)
    {
        // The room is only a backdrop here; the half-covering violet sets it back behind the
        // guests.
        InnRoom.Behind(p, 430, 520, 1.7f);
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.85f);
        p.Fill(all, new SKColor(48, 28, 60).Fade(0.5f));
    }

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(InnClay.Beam, new(0, -72, -40), new(300, 12, 12), 2));        // the lanterns hang on it
        // Kept out of the background, so that the game can lay the guests between the room and the
        // counter.
        set.Apart("counter-from-behind", new(Wood), 0, 0, 0);
    }

    private static void Wood(Clay c)
    {
        // Lowers everything that follows by 14, until the method ends.
        using var low = c.At(0, 14, 0);
        c.Block(InnClay.Honey.Lit(0.06f), new(0, 31, 0), new(260, 6, 62), 3);
        c.Block(InnClay.Honey.Lit(0.2f), new(0, 30, -30), new(260, 9, 6), 3);
        for (var i = 0; i < 14; i++)
            c.Block(InnClay.Bottle.Lit(i % 2 * 0.07f) with { Grain = Grain.Wood }, new(i * 19 - 123, 60, 24), new(18.6f, 54, 4), 1.4f);
        // The inner shift counts in the tilted and shrunken measure of the outer one: 34 up
        // becomes about 14.
        using (c.At(80, 28, 0, -14, -8, 0, 0.42f))
        using (c.At(0, -34, 0))
            c.Put(InnClay.Blackboard);
        using (c.At(34, 28, 12, 20))
            c.Tiles(6, 1, new(0, -0.6f, 0), new(3, 2, 12), (x, _) => PotShelfView.Check(x * 2));
    }
}
