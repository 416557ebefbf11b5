using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_19;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private Solving kittens = null!;

    private void AtBrownCupboard()
    {
        var afar = store.Part(StoreRoom.Cupboard);
        var cupboard = Words(ZoomShot(13, store.Area("brown cupboard", StoreRoom.CupboardAt), BrownCupboard.Ground),
            ("HalfACake", 62, 562, 330, 245), ("CrystalBall", 1000, 130, 210, 230), ("Hourglass", 755, 115, 155, 240));
        var beaker = cupboard.Collectable(Beaker, BrownCupboard.Beaker).Hidden();
        var cat = cupboard.Area("cat in a bowl", BrownCupboard.Cat.Area).Says("Pell_L19_CatInABowl").Hidden();
        var door = cupboard.Part(BrownCupboard.Door);
        var opens = StepsIn(7, cupboard).Automatic();
        kittens = Lock(2, cupboard, new KittenKeypad(), opens).Lacks("Pell_L19_NoCode_Kittens");
        opens.Sounds(HouseSounds.DoorOpen).Plays(1, clip => clip.Hide(kittens).Show(beaker).Vanish(door, 0.1f, 0.9f)).Hides(afar).Shows(cat);
    }
}

/// <summary>How many kittens sleep in each basket? Above the wheels stripes, dots, checks and plain wicker.</summary>
public sealed class KittenKeypad() : Keypad("3524", LevelManager_19.KittenKeypadSolved, hint: 53)
{
    protected override Painting Plate { get; } = PlateOf("kitten-plate", StoreView.Light, StoreClay.Metal, 4, (p, basket, x, y) =>
        p.PutAt(new Sculpture(c => KittenBaskets.Basket(c, new(0, 9, 0), 1, basket)).Seen(0, 0), x, y, 3, Footing.Free), floor: new(232, 204, 156), relief: "cat", body: KeypadBody.Crest);
}

/// <summary>Behind its doors stands all that breaks, and one who fits in everywhere.</summary>
internal sealed class BrownCupboard() : StoreView(740, 480, centimetre: 15, above: 6)
{
    private const float Upper = -5, Lower = 25;

    private static readonly BrownCupboard View = new();
    public static Painting Ground { get; } = View.Background("brown-cupboard");
    public static Painting Cat { get; } = View.Detail("cat-in-a-bowl");
    public static Painting Beaker { get; } = View.Part("beaker");

    /// <summary>Seen around the plate of its lock.</summary>
    public static Painting Door { get; } = BoardPlate.Of("brown-cupboard-door", Light, p =>
    {
        var all = Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height);
        p.Planks(all, StoreClay.Wood.Lit(-0.06f), 158);
        p.Plate(Paths.Rect(24, -30, 1212, 920), StoreClay.Wood.Lit(0.08f), 18, 8);
        foreach (var x in new[] { 52, 1176 })
            foreach (var y in new[] { 150, 640 })
                p.Plate(Paths.Rect(x - 26, y, 66, 90), Material.Brass, 12, 5);
        p.Text("FRAGILE. PAWS OFF.", 630, 836, 38, new(250, 214, 140), by: Writing.Sign);
    });

    protected override void Build(Set set)
    {
        var wood = StoreClay.Wood.Lit(-0.1f);
        set.Shape(c =>
        {
            c.Block(wood.Lit(-0.34f), new(0, 0, -18), new(96, 70, 3), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(wood, new(side * 43, 0, 0), new(4, 70, 38), 1);
        });
        set.Boards(wood.Lit(0.1f), 0, Lower, 0, 84, 34, 3, 3);
        set.Boards(wood.Lit(0.1f), 0, Upper, -3, 84, 28, 2.6f, 3);
        foreach (var (thing, x) in StoreClay.BreakableThings)
            set.Put(thing, x, Upper, -3, x * 2, scale: 0.86f);
        set.Put(Finds.CakeStand, -28, Lower, -4, 10, scale: 0.9f);
        set.Named("cat-in-a-bowl", StoreClay.CatInABowl, 24, Lower, -1);
        set.Apart("beaker", StoreFinds.Beaker, -3, Lower, 3, -14, scale: 1.12f);
    }
}
