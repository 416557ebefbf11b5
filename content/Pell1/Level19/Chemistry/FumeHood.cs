using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_19;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Now and then it opens one eye, to see whether anybody is still at work.</summary>
    private void AtFumeHood()
    {
        var eye = chemistry.Part(ChemistryRoom.Peeps);
        var sleep = chemistry.Group("sleep of the hood").Object.Add<Animator>();
        sleep.Entry = "sleeps";
        sleep.Clip("sleeps", 13).Looping().Fade(eye, 0, 0, 0).Fade(eye, 1, 9, 9.1f).Fade(eye, 0, 10.4f, 10.6f);
        var hood = ZoomShot(27, chemistry.Area("fume hood", 880, 262, 400, 440).SaysAfterwards("Pell_L19_Hood_Later"), FumeHood.Ground);
        Words(hood, ("StrongSoup", 195, 360, 225, 370), ("Hatched", 40, 600, 160, 190));
        var burner = hood.Collectable(Burner, FumeHood.Burner).Hidden();
        var sash = hood.Part(FumeHood.Sash);
        var opens = StepsIn(18, hood).Automatic().Sounds(ChemistrySounds.Snore).Plays(1.5f, clip => clip.Show(burner).Shift(sash, 0, 640, 0.3f, 1.3f).Vanish(sash, 1, 1.4f));
        corks = Lock(4, hood, new TubeKeypad(), opens).Lacks("Pell_L19_NoCode_Tubes");
    }
}

/// <summary>How full is each tube? Above each glass its cork: paw, leaf, feather and fish.</summary>
public sealed class TubeKeypad() : Keypad(Code, LevelManager_19.TubeKeypadSolved, hint: 92)
{
    /// <summary>Up to which line each tube is filled.</summary>
    public const string Code = "8361";

    protected override Painting Plate { get; } = PlateOf("tube-plate", ChemistryRoom.Near, Material.Steel.Of(new(176, 164, 206)), 4, Raised(new(240, 230, 204), "paw-print", "linden-leaf", "feather", "double-fish"), floor: new(78, 62, 118), relief: "bubbling-flask", body: KeypadBody.Round);

    private static readonly IReadOnlyList<Painting>[] glasses = [.. ChemistryClay.Clear.Select((colour, i) => KeypadPaintings.Columns($"filled-tube-{i}", colour.Lit(-0.1f)))];

    protected override bool HasColumns => true;

    protected override IReadOnlyList<Painting> FacesOf(int wheel) => glasses[wheel];
}

/// <summary>Behind its glass somebody cooks. Not only chemistry.</summary>
internal sealed class FumeHood() : ChemistryNear(1072, 480, centimetre: 11, above: 7, far: 170)
{
    private static readonly FumeHood View = new();
    public static Painting Ground { get; } = View.Background("fume-hood");
    public static Painting Burner { get; } = View.Part("burner");
    public static Painting Sash { get; } = View.Part("sash");

    protected override void Build(Set set)
    {
        var skin = ChemistryClay.Skin;
        set.Shape(c =>
        {
            c.Block(ChemistryClay.Wood.Lit(0.1f), new(0, 0, -34), new(112, 80, 4), 1);
            c.Tiles(9, 6, new(0, -4, -31), new(12, 11, 1.4f), (i, j) => ChemistryClay.Pale.Lit((i * 3 + j * 5) % 4 * 0.03f - 0.3f));
            c.Block(new(new(190, 236, 226), Grain.None) { Glow = 0.25f }, new(0, -31, -22), new(70, 2.6f, 7), 1);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(skin, new(side * 60, 0, -8), new(16, 90, 50), 5);
            }
            c.Block(skin, new(0, -41, -4), new(128, 18, 34), 7);
            foreach (var side in AnimalParts.Sides)        // it is asleep
            {
                Vector3[] lid = AnimalParts.Flow(new(side * 26 - 10, -39, 13), new(side * 26 - 5, -34.6f, 13.6f), new(side * 26 + 5, -34.6f, 13.6f), new(side * 26 + 10, -39, 13));
                c.Rod(ChemistryClay.Night, 0.9f, 0.9f, 0, lid);
            }
            c.Block(Makings.Steel.Lit(0.1f), new(0, 31, -6), new(122, 5, 60), 1.6f);
        });
        // dinner, and what it was meant for
        set.Shape(c =>
        {
            foreach (var at in Makings.Circle(3, 8, 0))
                c.Rod(ChemistryClay.Iron, 0.8f, 0.8f, 0, new(-33 + at.X * 1.2f, 28.4f, -12 + at.Z * 1.2f), new(-33 + at.X, 12, -12 + at.Z));
            using (c.At(-33, 12, -12))
                c.Hoop(ChemistryClay.Iron, 0, 8, 0.9f);
        });
        set.Put(Finds.Pot, -33, 11.6f, -12, 16, scale: 0.9f);
        set.Put(ChemistryClay.Flask(2, 1), -8, 28.4f, -22, scale: 1.4f);
        set.Put(ChemistryClay.Flask(0, 3), 31, 28.4f, -20, scale: 1.5f);
        set.Put(ChemistryClay.Flask(1, 2), 44, 28.4f, -4, scale: 1.1f);
        set.Put(Finds.Salt, -14, 28.4f, 2, 20, scale: 0.9f);
        set.Put(Finds.Egg, -46, 28.4f, 8, 20, scale: 0.9f);
        set.Apart("burner", ChemistryFinds.Burner, 10, 28.4f, -2, scale: 1.5f);
        set.Apart("sash", new(c =>
        {
            c.Block(Material.Glass with { Clear = 0.5f }, new(0, -1, 15), new(102, 60, 1), 0.3f);
            c.Rod(Makings.Steel, 1.4f, 1.4f, 0, new(-52, -31, 15), new(52, -31, 15), new(52, 28, 15), new(-52, 28, 15), new(-52, -31, 15));
            c.Block(Makings.Brass, new(0, 25, 17), new(24, 3, 3), 1);
        }), 0, 0, 0);
    }
}
