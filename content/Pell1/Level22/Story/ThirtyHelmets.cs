using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Off duty, says the clock. Helmets go onto their nails, and the last guard leaves his lever for a bowl.</summary>
    private SceneObject ThirtyHelmets()
    {
        const float yard = 3, seconds = 7.4f;
        var (stage, clip) = CutScene(HelmetWall.Ground, seconds);
        foreach (var (i, row) in HelmetWall.Rows.Index())
        {
            var helmets = stage.Part(row);
            clip.Show(helmets).Fade(helmets, 0, 0, 0).Fade(helmets, 1, 0.5f + i * 0.36f, 0.56f + i * 0.36f).At(0.5f + i * 0.36f, Sound(HouseSounds.GlassClink).Play);
        }
        var soup = stage.Framed("soup").Hidden();
        foreach (var part in new[] { SoupYard.Ground, SoupYard.Door, SoupYard.GuardEats, SoupYard.LeverUp })
            soup.Part(part);
        Thing[] walks = [.. SoupYard.LastGuardWalks.Select(step => soup.Part(step).Hidden())];
        clip.Appear(soup, yard - 0.4f, yard).Walk(walks, yard, seconds - 0.5f);
        foreach (var step in walks)
            clip.Shift(step, 420, 0, 0, 0).Shift(step, -1000, 0, yard, seconds - 0.5f, Ease.Linear);
        clip.At(seconds, script.Cutscean2);
        return stage.Object;
    }
}

/// <summary>Thirty nails in three rows, and a name below each. One hangs lower, for the small one.</summary>
internal sealed class HelmetWall() : GateFilm(centimetre: 7.8f, above: 3, far: 420)
{
    private static readonly HelmetWall View = new();
    public static Painting Ground { get; } = View.Background("thirty-nails");
    public static Painting[] Rows { get; } = [.. Enumerable.Range(0, 5).Select(i => View.Part($"helmets-{i}"))];

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = 0; i < 8; i++)
                c.Block(GateClay.Butter.Lit(i % 2 * 0.05f - 0.16f), new(0, -63 + i * 18, -8), new(280, 17.6f, 6), 1);
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 5; i++)
                {
                    var (x, y) = At(row, i);
                    c.Rod(GateClay.Metal, 1, 1, 0, new(x, y - 8, -6), new(x, y - 9, 6));
                    c.Block(Makings.Paper, new(x, y + 15, -4), new(20, 5, 1), 0.4f);
                    c.Rod(Makings.Dark, 0.4f, 0.4f, 0, new(x - 7, y + 15, -3.2f), new(x + 3 + (row + i) % 3 * 2, y + 15, -3.2f));
                }
        });
        for (var column = 0; column < 5; column++)
        {
            var i = column;
            set.Apart($"helmets-{i}", new(c =>
            {
                for (var row = 0; row < 3; row++)
                {
                    var (x, y) = At(row, i);
                    using (c.At(x, y + 6, 4, (row * 7 + i * 5) % 9 * 4 - 16, -14, (row * 3 + i) % 5 * 3 - 6, 0.96f))
                        c.Put(CentreDoorView.Helmet);
                }
            }), 0, 0, 0);
        }
    }

    private static (float X, float Y) At(int row, int column) => (column * 41 - 82, row * 43 - 42 + (row == 1 && column == 3 ? 5 : 0));
}
