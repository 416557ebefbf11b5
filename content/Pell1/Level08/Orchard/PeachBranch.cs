/*
 * Runs the picking of the peach, from the ladder at the tree to the fruit in the grass. Leaning
 * the ladder there opens the close view of the branch. In it the shears first cut the cord, which
 * takes the net away, and then the stalk, after which the view closes and the peach can be taken
 * from the orchard ground. PeachBranch builds the close view, with net and peach as separate parts
 * so that each can go in its turn.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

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
        // Declared before the cord's step because that one names cut in its Shows. In play the
        // order is the other way round: this step waits until the net is off.
        var cut = StepsOn(20, stalk).Drop(Shears, stalk.Spot("peach on its stalk", PeachBranch.Net).Hidden()).Later();
        cut.Says(Line(45)).Refuses(Line(57), Pincers).Sounds(GardenSounds.Snip).Hides(branch, onTree).Shows(inGrass)
            .ThenCloses(0.2f)
            .Plays(1, clip => clip.Shift(hangs, 0, -900, 0.2f, ease: Ease.InQuad))
            .Completed.Calls(Sound(HouseSounds.Cloth).Play);
        var cord = branch.Group("cord");
        // Uses the same rectangle as the stalk's step, so the two must not be open together; this
        // one hides itself as it shows the other.
        var free = StepsOn(21, cord).Drop(Shears, cord.Spot("net", PeachBranch.Net)).Later();
        free.Says(Line(44)).Refuses("Pell_L8_VineKnife", CheeseKnife).Refuses(Line(57)).Sounds(GardenSounds.Snip)
            .Plays(0.9f, clip => clip.Shift(net, 0, -860, 0.2f, ease: Ease.InQuad))
            .Hides(net, netFar, free).Shows(cut);

        var foot = orchard.Spot("foot of the tree", 840, 240, 300, 540);
        // The knothole, 1016 to 1104 by 556 to 650, lies inside the foot area of 840 to 1140 by
        // 240 to 780. It takes the ladder as well, so a drop there counts for the same step.
        var climb = StepsOn(19, foot).AlsoOn(orchard.Area("knothole", 1016, 556, 88, 94).Says("Pell_L8_Knothole"));
        climb.Drop(Ladder).Says(Line(36)).Refuses("Pell_L8_OldLadder", OldLadder).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.7f, clip => clip.Appear(leaning))
            .Hides(foot).Shows(branch, ladderFromCourt).Started.Calls(script.Bg3LadderDragAfterFruitAnimPlay);
    }
}

/// <summary>A ripe peach in a net against birds. Its cord is tied at the left, its stalk holds on above.</summary>
internal sealed class PeachBranch() : OrchardNear(centimetre: 12, above: 0)
{
    /// <summary>Whoever cuts anywhere here means the cord, and later the stalk.</summary>
    public static readonly SKRectI Net = SKRectI.Create(330, 100, 600, 720);

    private static readonly PeachBranch View = new();
    public static Painting Ground { get; } = View.Background("peach-branch-close-up");
    public static Painting BranchPeach { get; } = View.Part("branch-peach", SKRectI.Create(Width, Height));
    public static Painting BranchNet { get; } = View.Part("branch-net", SKRectI.Create(Width, Height));

    protected override void Build(Set set)
    {
        var bark = new Material(new(124, 92, 66), Grain.Wood, 1, 0.9f, 0.08f);
        set.Shape(c => c.Crown(new(34, -40, -26), new(34, 12, 8), new(116, 150, 76), 60, 13));
        set.Shape(c => c.Crown(new(-40, -38, -26), new(28, 14, 8), new(116, 150, 76), 60, 13));
        set.Shape(c =>
        {
            c.Bend(bark, 5.4f, 3, 0, new(-60, -34, -4), new(-30, -27, -3), new(0, -30, -3), new(28, -26, -3), new(60, -33, -4));
            c.Bend(bark, 2.4f, 1, 1.6f, new(-30, -27, -3), new(-38, -14, 0), new(-49, -6, 3));
            c.Bend(bark, 2.2f, 0.9f, 1.6f, new(30, -26, -3), new(40, -12, 1), new(46, 4, 3));
        });
        // At z 4 these leaves lie in front of the branch, whose wood runs near z -3. Those with an
        // odd index are a little darker.
        foreach (var (i, (x, y, wide, high)) in new[] { (-46f, -6f, 12f, 9f), (46, 5, 12, 10),
            (-50, -34, 16, 9), (44, -36, 18, 8) }.Index())
            set.Shape(c => c.Crown(new(x, y, 4), new(wide, high, 6), new SKColor(150, 182, 88).Lit(i % 2 * -0.08f), 46, 11));
        set.Apart("branch-net", OrchardThings.Net, 0, 9, 2, scale: 1.08f);
    }

    /// <summary>
    /// Painted flat in the measures of the picture, not in those of the set. Stalk, leaves and
    /// snail belong to the same part as the peach and so move with it when it is cut off.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("branch-peach", p =>
    {
        p.Strand("M654 116C612 160 606 214 636 262C650 286 638 306 632 334", new(124, 92, 66), 17);
        p.Leaf(686, 80, 96, 128, new(126, 168, 78));
        p.Leaf(644, 126, 84, 14, new(112, 152, 72));
        p.Put(OrchardThings.Peach, 630, 764, 480, Footing.Free);
        // A seam at its side, and somebody who has found it first.
        p.SoftLine(Paths.Parse("M604 432C520 452 466 530 470 622"), new SKColor(150, 44, 52).Fade(0.45f), 8, 4);
        p.Put(Finds.Snail, 742, 512, 84, Footing.Free);
    });
}
