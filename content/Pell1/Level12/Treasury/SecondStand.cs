using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private Step AtSecondStand(Thing covered, Thing bare)
    {
        var right = ZoomShot(15, treasury.Area("second stand", 1120, 446, 150, 310), SecondStand.Ground);
        var turn = StepsIn(17, right, inOrder: true);
        var knob = right.Part(SecondStand.MirrorKnob).Hidden();
        var cloth = right.Part(SecondStand.ClothOverTheMirror);
        turn.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Appear(knob, 0.4f).Vanish(cloth))
            .Hides(covered).Shows(bare).Started.Says("Pell_L12_Velvet");
        return turn.Click(knob).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Turn(knob, 40)).Hides(right);
    }
}

/// <summary>Something round under a cloth. It has a knob.</summary>
internal sealed class SecondStand() : CloseUp(LibraryLight.Treasury)
{
    private static readonly SecondStand View = new();
    public static Painting Ground { get; } = View.Background("second-stand");
    public static Painting MirrorKnob { get; } = View.Part("mirror-knob");
    public static Painting ClothOverTheMirror { get; } = View.Part("cloth-over-the-mirror");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.OnBack(p => Large(p, q => TreasuryThings.MirrorStand(q, TreasuryThings.Stand.Mirror)));
        s.Apart("mirror-knob", p =>
        {
            p.Ball(916, 386, 46, Material.Brass);
            using var way = Paths.Parse("M966 300C1040 330 1040 440 966 470");
            p.Line(way, new(255, 226, 160), 13);
            p.Fill(Paths.Polygon(new(970, 442), new(930, 486), new(990, 494)), new(255, 226, 160));
        });
        s.Apart("cloth-over-the-mirror", p => Large(p, TreasuryThings.StandCloth));
    }

    private static void Large(Painter p, Action<Painter> draw)
    {
        using (p.At(630 - 130 * 2.2f, 106, 0, 2.2f))
            draw(p);
    }
}
