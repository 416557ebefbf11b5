using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void Containers()
    {
        Opens(0, Canister, 12, Water, Panels.Canister, Panels.Water, 18);
        Opens(1, OilTin, 15, Oil, Panels.OilTin, Panels.Oil, 17);
        Opens(2, ToolRoll, 17, Spanner, Panels.Roll, Panels.Spanner, 16, Panels.RollOpen);

        var box = Container(3, MarbleBox, Panels.Ground);
        var rise = StepsIn(13, box);
        box.Part(Panels.Box);
        var wrench = Empties(MarbleBox, box.Collectable(Wrench, Panels.Wrench, uses: 2).Hidden());
        var lid = box.Part(Panels.PanelLid);
        var asFound = box.Part(Panels.LidAsFound);
        var play = box.Area("marbles", 250, 50, 760, 760);
        rise.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Show(wrench).Vanish(lid))
            .Hides(asFound);
        marbles = Puzzle(1, play, Panels.Ground, new MarblesHome())
            .Tips("Pell_L6_Hint_Marbles", "Pell_L6_Hint_Marbles_2", TipPages.Marbles).AsFound(asFound);
        marbles.Solved.Calls(script.BG2Puzzle1HasCompleted);
        marbles.Says(marbles.Object.GetBelow<MarbleWheel>(includeHidden: true)!.SentBack, "Pell_L6_WrongCup");
        marbles.Manager.OnPuzzleHint.Calls(script.BG2PuzzleHintChange);
        script.PuzzleImages = [.. MarblesHome.Tips.Select(picture => AddTip(marbles.Manager.PaidHintPanel!, picture))];
        script.Puzzle1hasCompleted.Hides(play);

        var purse = Container(4, Purse, Panels.Ground);
        var unclasp = StepsIn(18, purse);
        var inside = purse.Part(Panels.PurseOpen).Hidden();
        var coin = Empties(Purse, purse.Collectable(Coin, Panels.Coin).Hidden());
        var shut = purse.Part(Panels.Purse);
        unclasp.Click(shut).Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.5f, clip => clip.Vanish(shut).Appear(inside).Show(coin));
    }

    /// <summary>One of several pictures on the same page. The level's script shows them in turn.</summary>
    private SceneObject AddTip(SceneObject page, Painting picture)
    {
        var image = page.Thing(Use(picture)).At(Side.Top, 0, 32, TipPage.Width, TipPage.Height).Object;
        image.Hide();
        return image;
    }

    /// <summary>Something tight that the pliers open.</summary>
    /// <param name="around">What is seen round the content, if that isn't the thing itself.</param>
    private void Opens(int id, int container, int sequence, int content, Painting shut, Painting inside, int line,
        Painting? around = null)
    {
        var panel = Container(id, container, Panels.Ground);
        var open = StepsIn(sequence, panel);
        var spread = around is null ? null : panel.Part(around).Hidden();
        var piece = Empties(container, panel.Collectable(content, inside).Hidden());
        var closed = panel.Part(shut);
        var step = open.Drop(Pliers, shut.Area).Says(Line(line)).Sounds(HouseSounds.GearTurns).Hides(closed).Shows(piece);
        if (spread is not null)
            step.Shows(spread);
    }
}

/// <summary>Things of the bar that hold something, large on velvet.</summary>
internal sealed class Panels : ItemPanel
{
    private static readonly Panels View = new();
    public static Painting Ground { get; } = View.Background("velvet");
    public static Painting Canister { get; } = View.Part("panel-canister");
    public static Painting Water { get; } = View.Part("panel-water");
    public static Painting OilTin { get; } = View.Part("panel-oil-tin");
    public static Painting Oil { get; } = View.Part("panel-oil");
    public static Painting Roll { get; } = View.Part("panel-roll");
    public static Painting RollOpen { get; } = View.Part("panel-roll-open");
    public static Painting Spanner { get; } = View.Part("panel-spanner");
    public static Painting Box { get; } = View.Part("panel-box");
    public static Painting Wrench { get; } = View.Part("panel-wrench");
    public static Painting PanelLid { get; } = View.Part("panel-lid");
    /// <summary>No marble is in its cup.</summary>
    public static Painting LidAsFound { get; } = View.Part("panel-lid-as-found");
    public static Painting Purse { get; } = View.Part("panel-purse");
    public static Painting PurseOpen { get; } = View.Part("panel-purse-open");
    public static Painting Coin { get; } = View.Part("panel-coin");

    protected override void Arrange(Scenery s)
    {
        s.Apart("panel-canister", p => p.Put(new Prop(DesertThings.Canister(false)), 630, 770, 640, Footing.Lying));
        s.Apart("panel-water", p => p.Put(new Prop(DesertThings.Canister(true)), 630, 770, 640, Footing.Lying));
        s.Apart("panel-oil-tin", p => p.Put(new Prop(DesertThings.OilTin(false)), 630, 790, 700, Footing.Lying));
        s.Apart("panel-oil", p => p.Put(new Prop(DesertThings.OilTin(true)), 630, 790, 700, Footing.Lying));
        s.Apart("panel-roll", p => p.Put(new Prop(DesertThings.ToolRoll), 630, 620, 400, Footing.Lying));
        s.Apart("panel-roll-open", p =>
        {
            var leather = Material.Leather.Of(new(160, 92, 54));
            p.Form(Paths.Rect(140, 200, 980, 470), leather, 26);
            for (var i = 0; i < 7; i++)
                p.Form(Paths.Rect(170 + i * 134, 430, 116, 214), leather.Lit(0.12f), 10);
            foreach (var (thing, x) in new[] { (Finds.Screwdriver, 228f), (Finds.Hammer, 362),
                (Finds.Paintbrush, 898), (Finds.Ruler, 1032) })
                p.Put(new Prop(thing) { Turn = x % 5 - 2 }, x, 600, thing.High(10.5f), Footing.Lying);
            for (var i = 0; i < 7; i++)
                p.Form(Paths.Rect(170 + i * 134, 500, 116, 144), leather.Lit(0.12f), 10);
        });
        s.Apart("panel-spanner", p => p.Put(new Prop(Finds.Spanner) { Turn = 8 }, 628, 660, 400, Footing.Lying));
        s.Apart("panel-box", p =>
        {
            using var box = Paths.Circle(630, 430, 366);
            p.Form(box, Material.Oak, 12, 24);
            using var inside = Paths.Circle(630, 430, 322);
            p.Shape(inside, Material.Velvet.Of(new(44, 92, 84)));
            p.Hollow(inside, 50);
        });
        s.Apart("panel-wrench", p => p.Put(new Prop(DesertThings.Wrench) { Turn = 18 }, 630, 680, 500, Footing.Lying));
        s.Apart("panel-lid", p => Lid(p, areHome: true));
        s.Apart("panel-lid-as-found", p => Lid(p, areHome: false));
        s.Apart("panel-purse", p => p.Put(new Prop(DesertThings.Purse), 630, 770, 640, Footing.Lying));
        s.Apart("panel-purse-open", p =>
        {
            p.Form("M170 330L1090 330C1180 520 1180 740 1090 820L170 820C80 740 80 520 170 330Z",
                Material.Leather.Of(new(206, 50, 56)), 14, 24);
            using (var mouth = Paths.Parse("M210 340L1050 340C1060 470 900 540 630 540C360 540 200 470 210 340Z"))
            {
                p.Shape(mouth, Material.Velvet.Of(new(96, 36, 60)));
                p.Hollow(mouth, 40);
            }
            p.Form(Paths.Rect(160, 306, 940, 44), Material.Brass, 18);
            // She carries no photo of anybody else.
            using (p.At(330, 300, -8))
            {
                p.Form(Paths.Rect(-150, -210, 300, 230), Material.Parchment.Lit(0.4f), 4);
                p.Blend(Paths.Rect(-130, -190, 260, 170), new(150, 196, 212), new(236, 204, 150), new(222, 176, 116));
                p.PutAt(DesertCars.Parked, 0, -30, 1.7f, Footing.Free);
            }
            p.Form(Paths.Rect(160, 318, 340, 32), Material.Brass, 12);
        });
        s.Apart("panel-coin", p => p.Put(new Prop(DesertThings.Coin), 760, 520, 190, Footing.Lying));
    }

    /// <summary>Each marble on its seat, or in its cup.</summary>
    private static void Lid(Painter p, bool areHome)
    {
        using (var lid = Paths.Circle(630, 430, 380))
            p.Form(lid, Material.Mahogany.Lit(0.1f), 12, 26);
        using (var disc = Paths.Circle(630, 430, 270))
            p.Form(disc, Material.Oak.Lit(0.1f), 9, 8);
        for (var i = 0; i < 5; i++)
        {
            var (_, sign, glass) = DesertThings.Marbles[i];
            var (middle, way) = (new SKPoint(630, 430), MarblesHome.Ways[i]);
            var (seat, cup) = (Kit.Marbles.At(middle, 195, way.Seat), Kit.Marbles.At(middle, 326, way.Cup));
            p.Cup(cup, glass, sign);
            var place = areHome ? cup : seat;
            p.Ball(place.X, place.Y, 34, DesertThings.Enamel(glass));
        }
        p.Ball(630, 430, 40, Material.Brass);
    }
}
