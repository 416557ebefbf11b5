using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>Dorric's hours: when the cabin goes, in pictures.</summary>
    private void AtTimetable() => ZoomShot(2, landing.Area(LandingRoom.Timetable), TimetableView.Ground).Greets("Pell_L24_Landing_Hours");
}

/// <summary>Four clocks on a sheet of tin, and a moth that waits for the next cabin.</summary>
internal sealed class TimetableView() : LandingView(575, 400, centimetre: 7, above: 0, far: 320)
{
    private static readonly TimetableView View = new();
    public static Painting Ground { get; } = View.Background("timetable-near");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Rod(LandingClay.Iron, 4.6f, 4.6f, 0, new(0, -90, -6), new(0, 90, -6)));
        set.Put(LandingClay.Timetable, 0, 52, 0, scale: 0.76f);
        set.Shape(c =>
        {
            using var moth = c.At(28, -46.6f, 8, roll: 28);
            foreach (var side in AnimalParts.Sides)
            {
                c.Cut(Makings.Glaze(new(226, 206, 166)), side < 0 ? "M0 0L-7 -5C-9 -2 -7 2 -4 3L0 2Z" : "M0 0L7 -5C9 -2 7 2 4 3L0 2Z", 0.6f, 0.2f);
                c.Rod(Makings.Dark, 0.2f, 0.1f, 0, new(side * 0.3f, -2, 0.6f), new(side * 1.6f, -4.6f, 0.6f));
            }
            c.Ball(Makings.Glaze(new(196, 160, 116)), new(0, 0, 0.6f), new System.Numerics.Vector3(0.9f, 3, 0.9f));
        });
    }
}
