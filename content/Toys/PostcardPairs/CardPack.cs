/*
 * Gathers the card faces of both tables in one pack, and gives the pictures by which scenes refer
 * to them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Toys.PostcardPairs;

/// <summary>Holds the faces that both tables deal.</summary>
public sealed class CardPack : SceneDesign
{
    private const string Pack = "Toys/Cards";

    public override string Name => Pack;

    /// <summary>
    /// Builds only path and size from each face; the face itself gets into the pack through Build,
    /// so a new list must be added there as well.
    /// </summary>
    public static List<Picture> Of(IReadOnlyList<Painting> faces) =>
        [.. faces.Select(face => new Picture($"{Pack}/{face.Name}", face.Width, face.Height))];

    protected override void Build()
    {
        Root("cards");
        foreach (var face in CardPaintings.Numbers.Concat(CardPaintings.Loot).Concat(CardPaintings.Ribbons).Concat(CardPaintings.Views)
            .Concat(CardPaintings.ColouredNumbers).Concat(CardPaintings.ColouredSigns))
            Use(face);
    }
}
