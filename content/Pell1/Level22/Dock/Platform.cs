using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Chain off, bolt out, and it folds away.</summary>
    /// <param name="tooEarly">What says so at the winch.</param>
    private void AtPlatform(Place far, Thing tooEarly, Thing winch, Thing lamp)
    {
        var near = ZoomShot(52, far.Area("platform", DockRoom.Platform.Area), PlatformView.Ground);
        var fold = StepsIn(46, near, inOrder: true);
        var boards = near.Part(PlatformView.Boards);
        var bolt = near.Part(PlatformView.Bolt);
        var chain = near.Part(PlatformView.Chain);
        fold.Click(chain).Sounds(HouseSounds.MetalClang).Plays(0.9f, clip => clip.Shift(chain, -8, 26, 0, 0.3f).Shift(chain, 20, -260, 0.3f, 0.8f, Ease.InQuad).Vanish(chain, 0.6f, 0.9f));
        fold.Drop(Mallet, PlatformView.Bolt).Says(Line(32)).Refuses(Line(69), Crowbar).Sounds(HouseSounds.MetalClang)
            .Plays(2.2f, clip => clip.Shift(bolt, 40, 0, 0.2f, 0.3f).At(0.7f, Sound(HouseSounds.MetalClang).Play).Shift(bolt, 320, 120, 0.7f, 1.1f).Vanish(bolt, 0.9f, 1.1f)
                .Shift(boards, 0, -40, 1, 1.2f, Ease.InQuad).Shift(boards, 60, -560, 1.2f, 1.7f, Ease.InQuad).Vanish(boards, 1.5f, 1.8f).At(1.7f, Sound(HouseSounds.DoorShut).Play))
            .Hides(near, tooEarly, platform.Out).Shows(winch, lamp, platform.Folded).ThenCloses();
    }
}

/// <summary>The edge of the quay: boards on a hinge, a chain that holds them, and a bolt with a dent.</summary>
internal sealed class PlatformView() : DockView(1100, 760, centimetre: 8, above: 28, far: 280)
{
    private const float Top = 10;

    private static readonly PlatformView View = new();
    public static Painting Ground { get; } = View.Background("platform-near");
    public static Painting Boards { get; } = View.Part("boards-of-the-platform");
    public static Painting Bolt { get; } = View.Part("bolt-of-the-platform");
    public static Painting Chain { get; } = View.Part("chain-of-the-platform");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = 0; row < 4; row++)
            {
                c.Block(DockClay.Chalk.Lit(row % 3 * 0.04f - 0.08f), new(38, Top + 8, row * 44 - 84), new(32, 18, 43), 2.4f);
                for (var i = 0; i < 2; i++)
                    c.Block(DockClay.Stone.Lit((row * 3 + i * 5) % 7 * 0.03f - 0.06f), new(86 + i * 62, Top + 9, row * 44 - 84), new(60.6f, 16, 42.6f), 2);
                for (var course = 0; course < 3; course++)
                    c.Block(DockClay.Wet.Lit((course * 3 + row) % 5 * 0.03f - 0.12f), new(44, Top + 36 + course * 36, row * 44 - 84 - course % 2 * 20), new(36, 35, 43), 2.4f);
            }
            foreach (var z in new[] { -21f, 21 })        // the hinge's cheeks
                c.Block(DockClay.Iron.Lit(0.1f), new(18, Top - 6, z), new(14, 20, 7), 3);
            c.Rod(DockClay.Iron.Lit(0.2f), 4, 3.4f, 0, new(66, Top, -46), new(66, Top - 36, -46));
            c.Rod(DockClay.Iron.Lit(0.24f), 3, 3, 0, new(54, Top - 33, -46), new(78, Top - 33, -46));        // two horns for the chain
            c.Block(DockClay.Iron.Lit(0.1f), new(66, Top - 1, -46), new(18, 3, 16), 1);
        });
        set.Put(Finds.Shell, 84, Top, 30, 20, scale: 1.2f);
        set.Put(Finds.Snail, 74, Top, -10, -30, scale: 0.8f);
        set.Apart("boards-of-the-platform", new(c =>
        {
            for (var i = 0; i < 6; i++)
                c.Block(Material.Oak.Lit(i * 3 % 4 * 0.06f + 0.06f), new(-52, 0, i * 17 - 42), new(126, 5, 16.2f), 1);
            for (var i = 0; i < 8; i++)
                c.Block(i % 2 == 0 ? DockClay.Beak : Makings.Dark, new(2 - i * 16, 0.6f, 53), new(16, 8, 4), 0.6f);
            c.Block(DockClay.Iron, new(8, -4, 0), new(18, 8, 34), 2);
            c.Ring(DockClay.Iron.Lit(0.2f), new(-52, -6, -30), 5, 1.4f);
        }), 0, Top + 3, 0);
        set.Apart("bolt-of-the-platform", new(c =>
        {
            c.Rod(Brass, 3.6f, 3.6f, 0, new(0, 0, -10), new(0, 0, 26));
            using (c.At(0, 0, 26))
            {
                c.Cut(Brass.Lit(0.1f), "M-7 0C-7 -9.4 7 -9.4 7 0C7 9.4 -7 9.4 -7 0Z", 5, 1);
                c.Ball(Brass.Lit(-0.3f), new(1, -1, 3), new Vector3(3, 2.4f, 1));        // it has been knocked before
            }
        }), 18, Top - 8, 8);
        set.Apart("chain-of-the-platform", new(c => c.Chain(Steel.Lit(0.16f), 4, new(-52, -3, -30), new(-20, -8, -36), new(16, -17, -40), new(62, -35, -46))), 0, Top, 0);
    }
}
