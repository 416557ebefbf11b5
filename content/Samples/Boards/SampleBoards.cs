using BrindleCove.Content.Fixtures.KeepersHut;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>A board of each family that no level had first: <c>picture Samples/Boards --state "Ferries solved" --out FILE</c>.</summary>
public sealed class SampleBoards() : BoardSheet(
    (new Ferries(), Ground), (new HedgeMaze(), Ground), (new CatAndDog(), Ground), (new FiveBells(), Ground), (new TornHarbour(), Ground), (new FourDominoes(), Ground), (new RingPicture(), Ground), (new ThreeMarbles(), Ground), (new SailorsBox(), Ground), (new Supper(), SupperView.Gallery))
{
    private static readonly Painting Ground = BoardPlate.Of("sample-ground", Mood.Lamplight, p => p.Shape(new SkiaSharp.SKRect(0, 0, 1260, 860), Material.Leather));

    public override string Name => "Samples/Boards";

    protected override string TextPrefix => "Hut";
}
