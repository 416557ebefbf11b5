using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLadder()
    {
        var atWall = kitchen.Part(KitchenPassage.LadderAtWall);
        var noodlesInRoom = kitchen.Part(KitchenPassage.Noodles);
        var placed = kitchen.Part(KitchenPassage.LadderUnderPipe).Hidden();
        var outOfReach = kitchen.Area("dripping pipe", 770, 150, 250, 130).Says(Line(19));
        var pipe = ZoomShot(17, kitchen.Area("pipe", 770, 150, 250, 500).Hidden(), LeakingPipe.Ground);
        var ladder = ZoomShot(20, kitchen.Area("ladder", 376, 262, 122, 546), NoodleLadder.Ground);
        var frees = StepsIn(12, ladder);
        var rungs = ladder.Part(NoodleLadder.Ladder);
        var free = ladder.Over(NoodleLadder.Ladder).Hidden();
        var noodles = ladder.Part(NoodleLadder.Noodles);
        frees.Click(noodles).Says(Line(16)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(noodles))
            .Hides(noodlesInRoom).Shows(free);
        frees.Click(free).Sounds(InterfaceSounds.WoodKnock).Plays(0.6f, clip => clip.Vanish(rungs))
            .Hides(free, ladder, atWall, outOfReach).Shows(placed, pipe).ThenCloses(0.1f);
    }
}

/// <summary>A ladder that is busy drying noodles.</summary>
internal sealed class NoodleLadder() : CloseUp(HotelLight.Kitchen)
{
    private static readonly float[] Rungs = [110, 350, 590, 830];
    private static readonly NoodleLadder View = new();
    public static Painting Ground { get; } = View.Background("noodle-ladder");
    public static Painting Ladder { get; } = View.Part("noodle-ladder-rungs");
    public static Painting Noodles { get; } = View.Part("noodle-ladder-noodles");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole.Shrink(-20), HotelMaterials.CreamTile, 230, 165, 8, 0.5f, 0.1f, 8);
            p.Hollow(Whole, 90, strength: 0.4f);
        });
        s.Apart("noodle-ladder-rungs", p =>
        {
            foreach (var y in Rungs)
                p.Form(new SKRect(330, y, 930, y + 44), Material.Oak.Lit(0.1f), 20);
            foreach (var x in new[] { 270f, 918 })
            {
                p.Shadow(Paths.Rect(x, -30, 76, 920), 16);
                p.Form(Paths.Rect(x, -30, 76, 920), Material.Oak, 12, upright: true);
                foreach (var y in Rungs)
                    p.Screw(x + 38, y + 22, 13, Material.Steel);
            }
        });
        s.Apart("noodle-ladder-noodles", p =>
        {
            foreach (var y in Rungs[..3])
                KitchenPassage.HungNoodles(p, 370, 890, y + 14, 205);
        });
    }
}
