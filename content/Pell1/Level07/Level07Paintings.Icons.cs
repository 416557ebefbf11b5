using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

// Things as the bar and the telephone show them.
public static partial class Level07Paintings
{
    /// <summary>By the numbers that saves know.</summary>
    internal static IReadOnlyList<(int Item, Painting Icon)> Icons { get; } =
    [
        (Level07Scene.Wool, ItemIcon.Of("wool-icon", ClinicItems.Wool)),
        (Level07Scene.Nightcap, ItemIcon.Of("nightcap-icon", ClinicItems.Nightcap)),
        (Level07Scene.Feather, ItemIcon.Of("feather-icon", ClinicItems.Feather with { Turn = 34 })),
        (Level07Scene.PorterCard, ItemIcon.Of("porters-card-icon", ClinicItems.PorterCard with { Turn = -10 })),
        (Level07Scene.WindingKey, ItemIcon.Of("winding-key-icon", ClinicItems.WindingKey with { Turn = 30 })),
        (Level07Scene.MusicCase, ItemIcon.Of("music-case-icon", ClinicItems.MusicCase)),
        (Level07Scene.SongSheet, ItemIcon.Of("song-sheet-icon", ClinicItems.SongSheet with { Turn = -6 })),
        (Level07Scene.SleepRecorder, ItemIcon.Of("sleep-recorder-icon", ClinicItems.SleepRecorder)),
        (Level07Scene.FoldingChair, ItemIcon.Of("folding-chair-icon", ClinicItems.FoldingChair with { Turn = 20 })),
        (Level07Scene.SoupList, ItemIcon.Of("soup-list-icon", ClinicItems.SoupList with { Turn = 6 })),
        (Level07Scene.SecondCard, ItemIcon.Of("second-card-icon", ClinicItems.SecondCard with { Turn = -10 })),
        (Level07Scene.Handle, ItemIcon.Of("handle-icon", ClinicItems.Handle)),
        (Level07Scene.MusicRoll, ItemIcon.Of("music-roll-icon", ClinicItems.MusicRoll)),
        (Level07Scene.Mash, ItemIcon.Of("egg-mash-icon", ClinicItems.Mash)),
        (Level07Scene.Syringe, ItemIcon.Of("syringe-icon", ClinicItems.Syringe with { Turn = -36 })),
        (Level07Scene.RowCard, ItemIcon.Of("row-card-icon", ClinicItems.RowCard with { Turn = -8 })),
        (Level07Scene.ColumnCard, ItemIcon.Of("column-card-icon", ClinicItems.ColumnCard with { Turn = 8 })),
        (Level07Scene.Film, ItemIcon.Of("film-icon", ClinicItems.Film)),
        (Level07Scene.FullSyringe,
            ItemIcon.Of("full-syringe-icon", new Prop(ClinicItems.Feeder(64, isFull: true)) { Turn = -36 })),
        (Level07Scene.GateKey, ItemIcon.Of("gate-key-icon", ClinicItems.GateKey with { Turn = -24 })),
    ];

    /// <summary>The tasks: open, and done.</summary>
    internal static IReadOnlyList<(Painting Open, Painting Done)> Tasks { get; } =
    [
        (ItemIcon.Of("shut-clinic-task", new("door")), ItemIcon.Of("open-clinic-task", ClinicItems.PorterCard)),
        (ItemIcon.Of("empty-bed-task", new("bed")), ItemIcon.Of("chick-task", Chick(isHungry: false))),
        (ItemIcon.Of("no-film-task", new("film-frames")), ItemIcon.Of("film-task", ClinicItems.Film)),
        (ItemIcon.Of("hungry-chick-task", Chick(isHungry: true)), ItemIcon.Of("fed-chick-task", Chick(isHungry: false))),
    ];

    private static Figure Chick(bool isHungry) => new(new(-66, -120, 102, 4), p => ClinicFittings.Chick(p, 0, 0, 100, isHungry));
}
