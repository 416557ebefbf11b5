using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtShowcase()
    {
        treasury.Part(TreasuryRoom.Showcase);
        var (withLong, withBoth) = (treasury.Part(TreasuryRoom.ShowcaseLongLamp), treasury.Part(TreasuryRoom.ShowcaseFull));
        var crown = ZoomShot(21, treasury.Area("showcase", 584, 186, 192, 152), ShowcaseView.Ground);
        crown.Area("paste", 330, 330, 640, 420).Says("Pell_L12_Crown");
        var longOne = crown.Collectable(LongLamp, ShowcaseView.LongLampInTheShowcase).Hides(withLong);
        var roundOne = crown.Collectable(RoundLamp, ShowcaseView.RoundLampInTheShowcase).Hides(withBoth);
        roundOne.Taken.Says("Pell_L12_NoGlass");
        longOne.Below(roundOne);
    }
}

/// <summary>A crown of paste, and two lamps that make it look like gold.</summary>
internal sealed class ShowcaseView() : CloseUp(LibraryLight.Treasury)
{
    private static readonly ShowcaseView View = new();
    public static Painting Ground { get; } = View.Background("crown-of-paste");
    public static Painting LongLampInTheShowcase { get; } =
        View.Part("long-lamp-in-the-showcase");
    public static Painting RoundLampInTheShowcase { get; } =
        View.Part("round-lamp-in-the-showcase");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using (p.At(0, -60, 0, 3.5f))
                TreasuryThings.Showcase(p, hasRound: false, hasLong: false);
            p.Form(Paths.Rect(596, 30, 70, 60), Material.Brass.Lit(-0.1f), 10);
            p.Form(Paths.Rect(1130, 330, 70, 80), Material.Brass.Lit(-0.1f), 10);
        });
        s.Apart("long-lamp-in-the-showcase", p => p.Put(LibraryThings.LongLamp with { Turn = -90 }, 990, 560, 380, Footing.Free));
        s.Apart("round-lamp-in-the-showcase",
            p => p.Put(LibraryThings.RoundLamp with { Turn = 180 }, 630, 330, 270, Footing.Free));
    }
}
