using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_14;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Thing search = null!;

    /// <summary>What the animals wore.</summary>
    private void SearchWhatTheyWore()
    {
        search = cages.Area(CagesRoom.CrateOfThings);
        var things = Search(1, LevelManager_14.SearchDone, search, NoFur.Ground);
        things.Group(NoFur.View, ("worn-wool", "0"), ("worn-bone", "1"), ("worn-glasses", "2"), ("worn-post-horn", "3"));
        things.Group(NoFur.View, ("worn-ribbon", "4"), ("worn-top-hat", "5"), ("worn-ball", "6"), ("worn-mirror", "7"));
        things.Group(NoFur.View, ("worn-scarf", "8"), ("worn-cup", "9"), ("worn-button", "10"), ("worn-bell", "11"));
        things.Named("Pell_L14_Find_");
        things.Riddle("worn-mirror", "Pell_L14_Riddle_0");
        things.Riddle("worn-cup", "Pell_L14_Riddle_1");
        things.Riddle("worn-button", "Pell_L14_Riddle_2");
        things.NextTime(new NoFur(visit: 2));
        things.Completed.Calls(script.SearchCompleted).Says(Line(56));
        Gift(Bell);
        (script.HiddenGameManager, script.SearchButton) = (things.Manager, search.Object);
    }
}

/// <summary>A long crate from above, in low sun: everything that was not fur.</summary>
internal sealed class NoFur(int visit = 1) : CrowdedPlace(CatcherLight.Cages, centimetre: 8.7f, above: 54, wanted: 12, visit)
{
    internal static readonly NoFur View = new();
    public static Painting Ground { get; } = View.Background("what-they-wore");

    protected override Finish Finish { get; } = new(new SkiaSharp.SKColor(78, 36, 92), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Fill(Crowd c)
    {
        c.OnBack(p =>
        {
            p.Planks(new SkiaSharp.SKRect(-30, -30, 1960, 1120), Material.Oak.Lit(0.1f), 150);
            p.Form(new SkiaSharp.SKRect(40, 60, 1880, 960), CampFurniture.Hay.Lit(-0.16f), 10);
        });
        c.Boards = new(new(206, 160, 92), Grain.Cloth, 1.4f);
        c.Heap(new SkiaSharp.SKRect(110, 250, 1810, 900),
            Finds.Coat, Finds.Basket, Finds.Skis, Finds.Backpack, Finds.Handbag, Finds.Shirt, Finds.CuckooClock, Finds.Skate, Finds.Books, Finds.Purse, Finds.Bowler, Finds.Fan,
            Finds.Yarn.Wanted("worn-wool"), Finds.Bone.Wanted("worn-bone"), Finds.Spectacles.Wanted("worn-glasses"), Finds.PostHorn.Wanted("worn-post-horn"),
            Finds.HairBow.Wanted("worn-ribbon"), Finds.TopHat.Wanted("worn-top-hat"), Finds.Football.Wanted("worn-ball"), Finds.HandMirror.Wanted("worn-mirror"),
            Finds.Scarf.Wanted("worn-scarf"), Cup.Wanted("worn-cup"), CoatButton.Wanted("worn-button"), CatcherFinds.Bell.Wanted("worn-bell"),
            Finds.Shovel, Finds.EggCup, Finds.Glove, Finds.Necktie, Finds.Sock, Finds.RollerSkate, Finds.AlarmClock, Finds.Trumpet, Finds.Boot, Finds.Sunglasses, Finds.Cap,
            Finds.RunningShoe, Finds.Medal, Finds.Camera, Finds.YoYo);
    }

    /// <summary>Somebody drinks tea here, and it isn't a man with a net.</summary>
    internal static Sculpture Cup { get; } = new(c =>
    {
        var china = Makings.Glaze(new(244, 240, 228));
        c.Turned(china, "M0 0L3.4 0L3 -1.4C6.6 -3 7.6 -7 7.8 -10L0 -10Z", 0.4f);
        c.Turned(Makings.Glaze(new(176, 106, 56)), "M0 -8L6.9 -8L7.1 -9L0 -9Z", 0.2f);
        c.Turned(china, "M7.1 -9L7.8 -9L8 -10.6L7.2 -10.6Z", 0.2f);
        c.Hoop(Makings.Glaze(Makings.Sky), -8.4f, 7.8f, 0.4f);
        foreach (var at in Makings.Circle(5, 7, -5))        // painted on
            c.Ball(Makings.Glaze(Makings.Pink), c.Skin(at * new Vector3(0.3f, 1, 0.3f), at * new Vector3(1, 0, 1)) * new Vector3(0.9f, 1, 0.9f), 0.9f);
        foreach (var (x, y, low) in new[] { (-7.4f, -8.4f, 0.5f), (-6, -3.4f, -1.2f) })        // here its ear was
        {
            c.Rod(china, 0.9f, 0.9f, 0, new(x, y, 0), new(x - 2.4f, y - 0.2f, 0), new(x - 3.4f, y + low, 0));
            c.Ball(new(new(232, 206, 168), Grain.Stone, 1, 1), new(x - 3.8f, y + low * 1.7f, 0), new Vector3(0.9f, 0.7f, 0.9f));
        }
    });

    /// <summary>Large, red, on a thread: it was on Velmira's coat once.</summary>
    internal static Sculpture CoatButton { get; } = new(c =>
    {
        using var up = c.At(0, -5, 0);
        c.Bend(new(new(240, 196, 108), Grain.Cloth), 0.5f, 0.5f, 0, new(-1.4f, -1, 1), new(-6, -7, 0), new(0, -12, -1), new(6, -7, 0), new(1.4f, -1, 1));
        Material horn = new(new(196, 48, 54), Grain.None, 1, 0, 0.5f);
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(horn, "M0 -1L4.6 -1L5.4 -0.4L5.4 1L0 1Z", 0.3f);
        c.Ring(horn.Lit(0.12f), new(0, 0, 0.9f), 4.6f, 0.7f);
        foreach (var (x, y) in new[] { (-1.3f, -1.3f), (1.3f, -1.3f), (-1.3f, 1.3f), (1.3f, 1.3f) })
            c.Ball(Makings.Dark, new(x, y, 1), 0.7f);
    });
}
