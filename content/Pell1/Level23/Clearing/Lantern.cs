/*
 * Lets the player cut a slice of wax from the lantern's candle, and models the close-up for it.
 * The steps go in order: open the glass, put out the flame, then use the knife. Each step hides or
 * shows the pieces that the next one works on, and the view class supplies those pieces under
 * fixed names. Putting out the flame also darkens the lantern in the clearing itself.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>A candle as thick as an arm can spare a slice.</summary>
    private void AtLantern()
    {
        var light = clearing.Part(ClearingRoom.LanternLight);
        var lantern = ZoomShot(11, clearing.Area("lantern", 534, 450, 108, 320), LanternNear.Ground);
        var cut = StepsIn(9, lantern, inOrder: true);
        // Burning is the flame seen behind the closed glass, and Flame is the one that can be
        // clicked once the glass is gone.
        var (burning, flame, slice) = (lantern.Part(LanternNear.Burning), lantern.Part(LanternNear.Flame).Hidden(), lantern.Part(LanternNear.Slice).Hidden());
        var glass = lantern.Part(LanternNear.Glass);
        // Burning gives way to Flame in the same step. Both are the same model in the same place,
        // so the exchange can't be seen.
        cut.Click(glass).Sounds(InterfaceSounds.BrassLatch).Plays(0.7f, clip => clip.Shift(glass, 0, 330, 0, 0.6f, Ease.InOutQuad).Vanish(glass, 0.4f, 0.7f)).Hides(glass, burning).Shows(flame);
        // The flame is squeezed to half its height and one and a half times its width in 0.2 s,
        // then fades.
        cut.Click(flame).Sounds(InterfaceSounds.SmallClick).Plays(0.5f, clip => clip.Scale(flame, new System.Numerics.Vector2(1.5f, 0.5f), 0, 0.2f).Vanish(flame, 0.2f, 0.4f)).Hides(flame, light);
        // The slice is still hidden here; its painting only says where the knife has to be
        // dropped. The last step also removes the lantern's close-up, and its start calls the
        // script.
        cut.Drop(Knife, LanternNear.Slice).Says(Line(17)).SaysFirst(Line(70)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Appear(slice, 0, 0.2f).Shift(slice, 40, -60, 0.3f, 0.8f)).Hides(lantern).ThenCloses().Started.Calls(script.BG2WaxCutted);
    }
}

/// <summary>It has dripped since Candlemas.</summary>
internal sealed class LanternNear() : ClearingView(588, 470, centimetre: 12, above: 10, far: 170)
{
    private static readonly LanternNear View = new();
    public static Painting Ground { get; } = View.Background("lantern-near");
    public static Painting Glass { get; } = View.Part("lantern-glass");
    public static Painting Flame { get; } = View.Part("lantern-flame");
    public static Painting Burning { get; } = View.Part("lantern-burns");
    public static Painting Slice { get; } = View.Part("slice-of-wax");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Rod(ClearingClay.Wood with { Carved = 1 }, 6, 6, 0, new(0, 80, 0), new(0, 26, 0)));
        set.Put(ClearingClay.LanternHouse, 0, 28, 0, 14, scale: 1.12f);
        set.Shape(c =>
        {
            c.Leaves(ClearingClay.Leafy.Lit(-0.1f), new(-62, 60, -16), new(26, 26, 14), 90, 5);
            c.Leaves(ClearingClay.Leafy, new(64, 64, -20), new(30, 24, 14), 90, 5);
        });
        set.Apart("slice-of-wax", ClearingFinds.Wax, 2, 8, 12, scale: 0.86f);
        // One model and one placement for both names; if they differed, the flame would jump when
        // the glass is opened.
        foreach (var name in new[] { "lantern-burns", "lantern-flame" })
            set.Apart(name, ClearingClay.Flame, 0.6f, 1.4f, 0, scale: 0.9f);
        // Same position, turn and scale as the lantern house above, so that the pane fits its
        // frame.
        set.Apart("lantern-glass", new(c =>
        {
            c.Block(Material.Glass with { Clear = 0.8f }, new(0, -20, 14), new(27, 33, 0.8f), 0.3f);
            // Two slanting glints, the first from (-9, -14) to (-4.5, -23). Their z of 14.8 puts
            // them in front of the pane, which is at 14.
            foreach (var (x, long_) in new[] { (-6f, 9f), (-2.4f, 5) })
                c.Rod(Makings.White with { Clear = 0.55f }, 0.7f, 0.7f, 0, new(x - 3, -14, 14.8f), new(x - 3 + long_ * 0.5f, -14 - long_, 14.8f));
            c.Block(Makings.Brass, new(0, -4.4f, 14.4f), new(28, 2, 1.6f), 0.5f);
            c.Ball(Makings.Brass, new(0, -37, 15), 1.9f);
            c.Block(Makings.Brass, new(0, -35.6f, 14.4f), new(28, 2, 1.6f), 0.5f);
        }), 0, 28, 0, 14, scale: 1.12f);
    }
}
