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
            var straw = new SkiaSharp.SKRect(40, 60, 1880, 1100);
            var dice = p.Dice(straw);
            for (var i = 0; i < 9000; i++)         // the camel has left some
            {
                var (x, y, turn, reach) = (dice.Between(-40, 1960), dice.Between(-40, 1120), dice.Between(-3, 3), dice.Between(16, 44));
                p.Line(x, y, x + MathF.Cos(turn) * reach, y + MathF.Sin(turn) * reach * 0.8f, CampFurniture.Hay.Lit(dice.Between(-0.42f, 0.1f)).Color, dice.Between(2, 5));
            }
        });
        c.Cloths = [new(214, 164, 88), new(198, 146, 76), new(226, 180, 104)];
        c.Nest(new SkiaSharp.SKRect(110, 290, 1810, 990), 26,
            Finds.Kimono.Laid(600, 470, turn: -12, nod: -70), Finds.Dress.Laid(1330, 510, turn: 16, nod: -72), Finds.Basket.Laid(960, 370, turn: 10, nod: -14), Finds.CuckooClock.Laid(1640, 470, turn: -20, nod: -50),
            Bedding.Cushion(new(190, 74, 96), new(248, 214, 140)).Called("cushion").Laid(330, 740, turn: 20), Bedding.Blanket(new(92, 140, 142), new(240, 226, 190)).Called("blanket").Laid(960, 860, turn: 12, nod: -4),
            Bedding.Coil(new(206, 120, 84)).Called("leash").Laid(1560, 810), Bedding.Cushion(new(88, 84, 138), new(232, 186, 108)).Called("violet-cushion"), CatcherFinds.Net, CatcherFinds.Belt,
            Finds.Skis, Finds.Shirt, Finds.Skate, Finds.Purse, Finds.Fan, Finds.Harp, Finds.Crown, Finds.BalletShoes,
            Finds.Yarn.Wanted("worn-wool"), Finds.Bone.Wanted("worn-bone"), Finds.Spectacles.Wanted("worn-glasses"), Finds.PostHorn.Wanted("worn-post-horn"),
            Finds.HairBow.Wanted("worn-ribbon"), Finds.TopHat.Wanted("worn-top-hat"), Finds.Football.Wanted("worn-ball"), Finds.HandMirror.Wanted("worn-mirror"),
            Finds.Scarf.Wanted("worn-scarf"), Cup.Wanted("worn-cup"), CoatButton.Wanted("worn-button"), CatcherFinds.Bell.Wanted("worn-bell"),
            Finds.Shovel, Finds.EggCup, Finds.Necktie, Finds.Sock, Finds.Sock.Dyed(130).Called("other-sock"), Finds.Trumpet, Finds.RunningShoe, Finds.RunningShoe.Dyed(190).Called("other-shoe"), Finds.Medal, Finds.YoYo,
            Finds.Tag, Finds.KeyRing, Finds.Sunflower, Finds.Balloon, Finds.Plaster, Finds.Ring, Finds.Crayons, Finds.Necktie.Dyed(150).Called("other-tie"));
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
