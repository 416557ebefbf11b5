using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// What has changed close up has to be seen from the room, too: otherwise players think that their work is lost.
public abstract partial class LevelScene
{
    /// <summary>What is smaller than that from afar, nobody misses.</summary>
    private const float LeastWidth = 24;

    /// <summary>A line for each close-up in which something is changed for good while the room around it looks as before.</summary>
    public IEnumerable<string> UnseenFromAfar()
    {
        var changes = sequences.SelectMany(sequence => sequence.Steps).Select(step => (What: $"step {step.Sequence.Record.UniqueID}.{step.Record.UniqueID}", step.Record.InteractionState))
            .Concat(collectables.Select(piece => (What: "taken", piece.Record.InteractionState))).ToList();
        // What comes and goes again leaves nothing to be seen.
        var passing = changes.SelectMany(change => change.InteractionState.objectsToHide).Intersect(changes.SelectMany(change => change.InteractionState.objectsToShow)).ToHashSet();
        foreach (var zoom in zoomShots)
        {
            var room = (zoomShots.Find(outer => zoom.Trigger.Object.IsInside(outer.Object)) ?? (Place)Around(zoom.Object)).Object;
            var followed = room.AllBelow<SeenFromAfar>(includeHidden: true).Select(seen => seen.Near!).ToList();
            var scale = zoom.Trigger.Object.Box!.Width / zoom.Object.Box!.Width;
            var missed = changes.Where(change => !ChangesRoom(change.InteractionState))
                .Select(change => (change.What, Things: Changed(change.InteractionState).Where(IsMissed).Select(item => item.Name).Distinct().ToList()))
                .Where(change => change.Things.Count > 0).Select(change => $"{string.Join(", ", change.Things)} ({change.What})").ToList();
            if (!ChangesRoom(zoom.Record.InteractionState))
                missed.AddRange(collectables.Where(piece => !ChangesRoom(piece.Record.InteractionState) && IsMissed(piece.Holder) && piece.Holder.Object.IsShownIn(zoom.Object))
                    .Select(piece => $"{piece.Record.TriggerButton!.Object.Name} (taken)"));
            if (missed.Count > 0)
                yield return $"zoom {zoom.Record.UniqueID}, {zoom.Object.Name}: {string.Join("; ", missed)}";

            bool ChangesRoom(InteractionState change) => Changed(change).Any(item => item.IsInside(room) && Pictures(item).Any());

            bool IsMissed(SceneObject item) => item.IsInside(zoom.Object) && !passing.Contains(item) && !collectables.Exists(piece => piece.Holder.Object == item && !item.SelfShown)
                && !followed.Exists(near => near.IsInside(item) || item.IsInside(near)) && Pictures(item).Any(picture => picture.Object.Box!.Width * scale > LeastWidth);
        }
    }

    private static IEnumerable<SceneObject> Changed(InteractionState change) => change.objectsToHide.Concat(change.objectsToShow);

    private static IEnumerable<Image> Pictures(SceneObject item) =>
        item.AllBelow<Image>(includeHidden: true).Where(image => image.Picture is not null && image.Object.IsShownIn(item));
}
