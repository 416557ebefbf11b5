/*
 * Builds one hidden object for each painting, named after it and holding a sprite; a state finds
 * its object by that name and shows it. No sample is in view until a state runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Samples;

/// <summary>The sample paintings, one a state: <c>picture Samples --state bedroom --out FILE</c>.</summary>
public sealed class SampleScene : SceneDesign
{
    private static readonly IReadOnlyList<Painting> paintings =
        [SamplePaintings.Laboratory, SamplePaintings.Bedroom, SamplePaintings.Garden, SamplePaintings.Ring, .. SamplePaintings.People];

    public override string Name => "Samples";

    /// <summary>
    /// ToDictionary throws on a repeated key, so the names of the paintings must differ.
    /// includeHidden is needed because Build hides each object.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = paintings.ToDictionary(
        painting => painting.Name, painting => (Action<Scene>)(scene => scene.Host.Scenes.FindNamed(painting.Name, scene, includeHidden: true)!.Show()));

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        foreach (var painting in paintings)
        {
            var shown = Root(painting.Name);
            shown.Add<Sprite>().Picture = Use(painting);
            shown.Hide();
        }
    }
}
