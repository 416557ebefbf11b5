using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtHatch()
    {
        var fed = records.Part(RecordsRoom.HatchFed).Hidden();
        var place = SKRectI.Create(1180, 550, 136, 160);
        records.Area("hatch, fed", place).Says("Pell_L7_HatchFed");
        var hatch = ZoomShot(25, records.Area("tube hatch", place), Hatch.Ground);
        var feed = StepsIn(25, hatch);
        var film = hatch.Part(Hatch.HatchFilm).Hidden();
        var capsule = hatch.Part(Hatch.HatchCapsule).Hidden();
        tubes = hatch.Area("capsule in its tube", 250, 100, 760, 640).Hidden();
        feed.Drop(Film, Hatch.Mouth).Says(Line(22)).Sounds(ClinicSounds.Gulp)
            .Plays(1.3f, clip => clip.Appear(film, until: 0.2f).Scale(film, 0.3f, 0.3f, 0.8f, Ease.InQuad)
                .Vanish(film, 0.6f, 0.8f).Appear(capsule, 0.8f))
            .Shows(tubes, fed).Completed.Says("Pell_L7_Capsule");
        var flight = Puzzle(2, tubes, Hatch.Ground, new TubesBoard()).Allows(moves: 20)
            .Tips("Pell_L7_Hint_Tubes", "Pell_L7_Hint_Tubes_2");
        flight.Says(flight.Manager.OnPuzzleOpened, "Pell_L7_Hint_Tubes")
            .Solved.Calls(script.OnPuzzleCompletedBG4);
        script.FilmArrived.Hides(hatch, tubes);
    }
}

/// <summary>A hatch for films, and the tubes behind it.</summary>
internal sealed class Hatch() : CloseUp(ClinicLight.Records)
{
    public static readonly SKRectI Mouth = SKRectI.Create(330, 210, 600, 470);

    private static readonly Hatch View = new();
    public static Painting Ground { get; } = View.Background("hatch");
    public static Painting HatchFilm { get; } = View.Part("hatch-film");
    public static Painting HatchCapsule { get; } = View.Part("hatch-capsule");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ClinicLight.Enamelled(new(124, 142, 134)));
            RecordsRoom.Mouth(p, new SKRect(250, 20, 1010, 820), isFed: false);
        });
        s.Apart("hatch-film", p => p.Put(ClinicItems.Film, 630, 650, 330, Footing.Free));
        s.Apart("hatch-capsule", p =>
        {
            var mouth = new SKRect(250, 20, 1010, 820);
            RecordsRoom.Lamps(p, mouth, isFed: true);
            using var lips = RecordsRoom.Lips(mouth);
            using (p.Inside(lips))
            {
                foreach (var y in new[] { 556f, 596 })       // two rails lead into the tube
                    p.Line(300, y, 960, y, ClinicLight.Steel.Color.Lit(0.1f), 13);
                p.SoftFill(Paths.Oval(new SKRect(440, 556, 820, 610)), Tone.Shade.Fade(0.8f), 12);
                Capsule(p, 630, 492, 3.3f);
            }
        });
    }

    /// <summary>A film in a felt-lined capsule.</summary>
    internal static void Capsule(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 0, scale);
        p.Form(Paths.Rect(-48, -27, 96, 54), Material.Brass.Lit(0.06f), 26);
        p.Form(Paths.Rect(-24, -29, 48, 58), ClinicLight.Steel.Lit(0.2f), 8);
        p.Text("04", 0, 12, 30, new(60, 54, 74));
    }
}
