using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>Thirty letters to Brindle Cove. Each was torn up before the question.</summary>
    private void AtWastePaper()
    {
        var heap = study.Part(StudyRoom.Letters);
        study.Area("empty basket", StudyRoom.BasketAt).Says("Pell_L24_Study_Basket");
        var paper = ZoomShot(6, study.Area("waste paper", StudyRoom.BasketAt), WastePaperView.Ground).Greets(Line(1));
        var (one, others) = (StepsIn(2, paper), StepsIn(41, paper));
        var smooth = new List<Step>();
        foreach (var (i, sheet) in WastePaperView.Letters.Index())
        {
            var letter = paper.Group($"letter {i}");
            letter.Hidden();
            Letter(letter.Part(sheet).Says("Pell_L24_Study_Letters").Sounds(HouseSounds.Paper), $"Pell_L24_Letter_{i}", by: TextStyles.OldHand.At(33), width: 318, x: i == 2 ? 20 : 0, y: 4);
            var ball = paper.Part(WastePaperView.Crumpled[i]);
            smooth.Add((i == 0 ? one : others).Click(ball).Sounds(HouseSounds.Paper).Plays(0.9f, clip => clip.Vanish(ball, 0.1f, 0.5f).Appear(letter, 0.3f, 0.8f)).Hides(ball).Shows(letter));
        }
        Once(paper, smooth).Collectable(Plaster, WastePaperView.Plaster).Hides(heap);
    }
}

/// <summary>The rug before his desk, from above, and what he wanted to ask.</summary>
internal sealed class WastePaperView() : StudyView(430, 884, centimetre: 15, above: 90, far: 210)
{
    private static readonly WastePaperView View = new();
    public static Painting Ground { get; } = View.Background("waste-paper-near");
    public static IReadOnlyList<Painting> Crumpled { get; } = [.. Enumerable.Range(0, 3).Select(letter => View.Part($"crumpled-letter-{letter}"))];
    public static Painting Plaster { get; } = View.Part("used-plaster");
    public static IReadOnlyList<Painting> Letters { get; } = [.. Enumerable.Range(0, 3).Select(letter => View.Part($"smooth-letter-{letter}"))];

    private static readonly SKPoint[] Places = [new(-26, -3), new(0, 5), new(26, -5)];

    protected override void Build(Set set)
    {
        set.Reach = 20;
        set.Shape(c =>
        {
            c.Block(StudyClay.Carpet, new(0, 3, 0), new(130, 3, 100), 1);        // the rug, with its borders
            c.Block(StudyClay.Night, new(0, 2.6f, -17), new(130, 3, 5), 1.2f);
            c.Block(Makings.Cloth(new(226, 180, 96)), new(0, 2.6f, -25), new(130, 3, 2.4f), 1);
        });
        set.Put(new(c =>
        {
            c.Put(StudyClay.Basket);
            StudyClay.Heap(c, 9);
        }), -44, 8, -37, 0, 0, 66, 0.7f);
        for (var i = 0; i < 4; i++)
        {
            var number = i;
            set.Shape(c => StudyClay.Crumpled(c, new(number * 15.6f - 6, -2, -26 + number % 2 * 5), 6.4f, number + 9));
        }
        for (var i = 0; i < 3; i++)
        {
            var number = i;
            set.Apart($"smooth-letter-{i}", new(c => c.Block(StudyClay.Sheet.Lit(number * 0.02f), default, new(24, 0.5f, 24), 0.2f)), Places[i].X, 0.4f, Places[i].Y);
            set.Apart($"crumpled-letter-{i}", new(c => StudyClay.Crumpled(c, default, 10.4f, number + 2)), Places[i].X, -5, Places[i].Y);
        }
        set.Apart("used-plaster", Set.Lying(StudyFinds.Plaster), 29, -1, 15);
    }
}
