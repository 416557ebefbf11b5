using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void PeachTree()
    {
        var (onTree, netFar) = (orchard.Part(OrchardRoom.PeachInNet), orchard.Part(OrchardRoom.NetFar));
        var leaning = orchard.Part(OrchardRoom.LadderAtTree).Hidden();
        var inGrass = orchard.Collectable(Peach, OrchardRoom.PeachInGrass).Hidden();
        inGrass.Taken.Calls(script.FruitCollect).Calls(script.CageCollectAndFruitCollect);

        var branch = ZoomShot(25, orchard.Area("peach branch", 866, 250, 130, 150).Hidden(), PeachBranch.Ground);
        var hangs = branch.Framed("peach").Part(PeachBranch.BranchPeach);
        var net = branch.Framed("net").Part(PeachBranch.BranchNet);
        var stalk = branch.Group("stalk");
        var cut = StepsOn(20, stalk).Drop(Shears, stalk.Spot("peach on its stalk", PeachBranch.Net).Hidden()).Later();
        cut.Says(Line(45)).Refuses(Line(57), Pincers).Sounds(GardenSounds.Snip).Hides(branch, onTree).Shows(inGrass)
            .ThenCloses(0.2f)
            .Plays(1, clip => clip.Shift(hangs, 0, -900, 0.2f, ease: Ease.InQuad))
            .Completed.Calls(Sound(HouseSounds.Cloth).Play);
        var cord = branch.Group("cord");
        var free = StepsOn(21, cord).Drop(Shears, cord.Spot("net", PeachBranch.Net)).Later();
        free.Says(Line(44)).Refuses("Pell_L8_VineKnife", CheeseKnife).Refuses(Line(57)).Sounds(GardenSounds.Snip)
            .Plays(0.9f, clip => clip.Shift(net, 0, -860, 0.2f, ease: Ease.InQuad))
            .Hides(net, netFar, free).Shows(cut);

        var foot = orchard.Spot("foot of the tree", 840, 240, 300, 540);
        StepsOn(19, foot).Drop(Ladder).Says(Line(36)).Refuses("Pell_L8_OldLadder", OldLadder).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.7f, clip => clip.Appear(leaning))
            .Hides(foot).Shows(branch).Started.Calls(script.Bg3LadderDragAfterFruitAnimPlay);
    }
}

/// <summary>A ripe peach in a net against birds. Its cord is tied at the left, its stalk holds on above.</summary>
internal sealed class PeachBranch() : CloseUp(GardenLight.Orchard)
{
    /// <summary>Whoever cuts anywhere here means the cord, and later the stalk.</summary>
    public static readonly SKRectI Net = SKRectI.Create(330, 100, 600, 720);

    private static readonly PeachBranch View = new();
    public static Painting Ground { get; } = View.Background("peach-branch-close-up");
    public static Painting BranchPeach { get; } = View.Part("branch-peach");
    public static Painting BranchNet { get; } = View.Part("branch-net");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(240, 228, 160), new(196, 214, 128), new(150, 184, 92));
            foreach (var (x, y, size) in new[] { (200f, 700f, 240f), (1080, 640, 300), (1120, 160, 220) })
                using (var far = Paths.Circle(x, y, size))
                    p.SoftFill(far, Apple.Lit(0.1f).Fade(0.5f), 70);
            p.Strand("M-30 60C260 140 520 80 800 130C1000 160 1150 100 1290 60", new(124, 88, 64), 62);
            foreach (var (x, y, width, height) in new[] { (-80f, -70f, 480f, 260f), (840, -80, 520, 270) })
                using (var crown = Paths.Oval(Paths.Rect(x, y, width, height)))
                    p.Foliage(crown, Apple, 54);
        });
        s.Apart("branch-peach", p =>
        {
            p.Strand("M640 130C636 190 630 220 632 270", new(124, 88, 64), 17);
            p.Put(OrchardThings.Peach, 630, 740, 500, Footing.Free);
        });
        s.Apart("branch-net", p => OrchardRoom.Net(p, 630, 520, 320));
    }
}
