using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtArmour()
    {
        treasury.Part(TreasuryRoom.Armour);
        var armed = treasury.Part(TreasuryRoom.ArmourWithScrewdriver);
        ZoomShot(20, treasury.Area("armour", 1290, 326, 156, 420), Gauntlet.Ground)
            .Collectable(Screwdriver, Gauntlet.ScrewdriverInTheGauntlet, uses: 2).Hides(armed);
    }
}

/// <summary>He holds a screwdriver as if it were a sword.</summary>
internal sealed class Gauntlet() : CloseUp(LibraryLight.Treasury)
{
    private static readonly Material Steel = LibraryLight.Silver;

    private static readonly Gauntlet View = new();
    public static Painting Ground { get; } = View.Background("gauntlet");
    public static Painting ScrewdriverInTheGauntlet { get; } =
        View.Part("screwdriver-in-the-gauntlet");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Form("M-40 120C140 60 330 90 430 200L470 900L-40 900Z", Steel.Lit(-0.1f), 12, 16, upright: true);
            for (var i = 0; i < 5; i++)
                p.Line(Paths.Parse($"M-40 {300 + i * 120}C150 {270 + i * 120} 330 {280 + i * 120} 452 {320 + i * 120}"),
                    Tone.Shade.Fade(0.5f), 9);
            p.Form("M560 -40L900 -40L840 300L620 300Z", Steel, 12, 14, upright: true);
            foreach (var y in new[] { 60f, 150, 240 })
                p.Line(588 + y * 0.1f, y, 880 - y * 0.14f, y, Tone.Shade.Fade(0.5f), 8);
            p.Form("M590 290L870 290L890 430L570 430Z", Steel.Lit(0.08f), 12, 10, upright: true);
        });
        s.ApartBehind("screwdriver-in-the-gauntlet",
            () => s.OnBack(p => p.Put(LibraryThings.Screwdriver with { Turn = 8 }, 744, 850, 760, Footing.Free)));
        s.OnBack(p =>
        {
            for (var finger = 0; finger < 4; finger++)
                for (var part = 0; part < 3; part++)
                    p.Form(Paths.Rect(584 + part * 92 + finger % 2 * 6, 412 + finger * 62, 96, 58),
                        Steel.Lit(0.14f - part * 0.07f), 20);
            p.Form("M860 380C930 400 940 500 900 560L850 540L850 420Z", Steel.Lit(0.1f), 10, 10);
        });
    }
}
