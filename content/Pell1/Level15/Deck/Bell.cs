using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtBell()
    {
        var sockFar = deck.Part(DeckRoom.SockFar);
        var bell = ZoomShot(1, deck.Area(DeckRoom.BellPlace), BellView.Ground);
        var leaf = bell.Collectable(Leaf, BellView.Leaf).Hidden();
        var sock = bell.Part(BellView.Sock).Says(Line(0));
        StepsIn(0, bell).Click(sock).Sounds(HouseSounds.Cloth).Plays(1.5f, clip => clip
            .Turn(sock, 5, 0, 0.3f).Turn(sock, -5, 0.3f, 0.6f).Shift(sock, 20, -460, 0.6f, 1.3f, Ease.InQuad).Appear(leaf, 0.6f, 0.9f)).Hides(sock, sockFar).Shows(leaf).Completed.Says(Line(1));
        InnerPanel(0, Leaf, LeafPanel.Ground);
    }
}

/// <summary>The ship's bell, in a sock. Beside it hangs what else must not clatter.</summary>
internal sealed class BellView() : DeckView(640, 470, centimetre: 9, above: 3, far: 240)
{
    private static readonly BellView View = new();
    public static Painting Ground { get; } = View.Background("bell-view");
    public static Painting Sock { get; } = View.Part("sock-on-the-bell");
    public static Painting Leaf { get; } = View.Part("leaf-in-the-bell");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = 0; i < 6; i++)
                c.Block(DeckThings.White.Lit(i % 2 * -0.05f), new(-60, -44 + i * 21, -14), new(70, 20.6f, 8), 1.4f);
            c.Rod(DeckThings.Slate, 3, 3, 0, new(-30, -39, -10), new(30, -39, 0));
            c.Rod(DeckThings.Slate, 2, 2, 0, new(-28, -20, -10), new(-6, -38, -4));
            c.Ball(Material.Brass, new(-42, -22, -9), 1.8f);
            c.Ball(Material.Brass, new(-56, 2, -9), 1.8f);
        });
        set.Put(DivingThings.Mitten, -42, -20, -6, 8, roll: 5);
        set.Put(Finds.Lifebelt, -58, 30, -4, scale: 0.7f);
        set.Put(DeckThings.Bell, 8, 6, 0, -8, scale: 1.1f);
        set.Apart("leaf-in-the-bell", DeckThings.Leaf, 8, 7, 0, -4);
        set.Apart("sock-on-the-bell", DeckThings.Sock, 8, 6, 0, -10, scale: 1.1f);
    }
}

/// <summary>A red day, and the swallow that Father puts on everything.</summary>
internal sealed class LeafPanel() : DeckView(960, 560, centimetre: 24, above: 6, far: 120)
{
    private static readonly LeafPanel View = new();
    public static Painting Ground { get; } = View.Background("leaf-panel");

    protected override void Build(Set set) => set.Put(DeckThings.Leaf, 0, -12, 0, -5, roll: -2, scale: 1.1f);
}
