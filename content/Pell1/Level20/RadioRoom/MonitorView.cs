using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_20;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Solving wires = null!;

    /// <summary>Four star screws, four loose wires, and an umbrella that always wanted to be more.</summary>
    private void AtMonitor()
    {
        var desk = ZoomShot(33, radio.Area("monitor", ScreenRoom.MonitorAt), MonitorView.Ground);
        var (hatch, aerial) = (StepsIn(23, desk), StepsIn(27, desk));
        var (snow, plan) = (desk.Part(MonitorView.Snow).Hidden(), desk.Part(MonitorView.Plan).Hidden());
        Flickers(snow);
        radio.FromAfar(744, 385, width: 302, snow, plan);
        var (lid, listens) = (desk.Part(MonitorView.Hatch), desk.Part(MonitorView.Listens).Hidden());
        aerial.Drop(Umbrella, MonitorView.Socket).Later().Says(Line(39)).SaysFirst("Pell_L20_Hint_10").Quietly().Sounds(RadioSounds.Opens)
            .Plays(3, clip => clip.Appear(listens, 0.1f, 0.3f).At(0.9f, Sound(RadioSounds.Tunes).Play).Vanish(snow, 1.3f, 1.9f).Appear(plan, 1.5f, 2.1f).At(2.5f, Sound(RadioSounds.Wakes).Play)).Hides(desk).ThenCloses(0.6f)
            .Started.Calls(script.Afterantanaclueviwe);
        Step(27, 0).Completed.Says(Line(41));
        wires = Lock(6, desk, new AerialWires(), script.OnPuzzle1Completed, tips: 10);
        wires.Hidden();
        hatch.Drop(StarScrewdriver, MonitorView.HatchAt).Says(Line(38)).Sounds(RadioSounds.Screws).Plays(1.9f, clip => clip.Turn(lid, -14, 1.1f, 1.4f).Shift(lid, 30, -260, 1.4f, 1.8f, BrindleCove.Engine.Ease.InQuad).Vanish(lid, 1.6f, 1.85f)).Shows(wires);
        (script.LooseWires, script.Snow) = (wires.Object, snow.Object);
    }
}

/// <summary>Four loose wires. Beside each terminal stands something that has the colour of its wire.</summary>
public sealed class AerialWires() : WireDesign<AerialBoard>(Ground, ("yellow", new(236, 196, 70), 2), ("blue", new(64, 104, 206), 3), ("green", new(72, 160, 84), 1), ("red", new(206, 58, 48), 0))
{
    private static readonly string[] Signs = ["cherry", "oak-leaf", "sun", "big-wave"];

    private static readonly Painting Ground = BoardPlate.Of("aerial-wires-plate", Mood.Board,
        WirePaintings.Plate([.. Signs.Select((_, i) => Terminal(i))], (p, i, terminal) => p.Raise(Signs[i], BesideTerminals, terminal.Y, 74, ClayPlates.Matt(new(255, 236, 190))), ClayPlates.Matt(new(88, 160, 150))));

    protected override void Beside(int terminal, float y) => Board.Lights.Add(Put($"lamp {terminal}", WirePaintings.Light, new(DotX, y)));
}

/// <summary>It has shown nothing for years, and keeps warm all the same.</summary>
internal sealed class MonitorView() : RadioView(880, 470, Centimetre, above: 6, far: 300)
{
    private const float Centimetre = 9.6f, Top = 36, BoxX = 38;

    private static readonly MonitorView View = new();
    public static Painting Ground { get; } = View.Background("monitor-near");
    public static Painting Snow { get; } = View.Part("snow-on-the-monitor");
    public static Painting Plan { get; } = View.Part("picture-on-the-monitor");
    public static Painting Hatch { get; } = View.Part("hatch-with-star-screws");
    public static Painting Listens { get; } = View.Part("umbrella-listens");

    /// <summary>In pixels of the close-up.</summary>
    public static readonly SkiaSharp.SKRectI HatchAt = SkiaSharp.SKRectI.Create(850, 560, 290, 230), Socket = SkiaSharp.SKRectI.Create(820, 90, 340, 480);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(RadioClay.Bakelite, new(0, Top + 3, 4), new(190, 6, 66), 2);
            c.Block(new(new(64, 122, 98), Grain.Leather, 1, 0.6f, 0.1f), new(0, Top, 4), new(164, 1.4f, 52), 0.6f);
        });
        set.Put(RadioClay.AerialBox, BoxX, Top, -2);
        set.Put(RadioClay.Monitor(), -26, Top, -2, 6, scale: 1.45f);
        set.Apart("snow-on-the-monitor", OnTheGlass(isPlan: false), -26, Top, -2, 6, scale: 1.45f);
        set.Apart("picture-on-the-monitor", OnTheGlass(isPlan: true), -26, Top, -2, 6, scale: 1.45f);
        set.Put(Finds.Mug, 3, Top - 0.4f, 18, 50, scale: 0.9f);
        set.Apart("hatch-with-star-screws", RadioClay.Hatch, BoxX, Top, -2);
        set.Apart("umbrella-listens", RadioFinds.Aerial, BoxX, Top - 30, -2, 12, scale: 0.62f);
    }

    private static Sculpture OnTheGlass(bool isPlan) => new(c =>
    {
        using var glass = c.At(-5, -23, 14.2f);
        if (!isPlan)
        {
            c.Cut(new(new(206, 222, 216), Grain.Stone, 0.2f, 1) { Glow = 0.24f }, RadioClay.Rounded(29, 24, 6), 0.8f, 0.3f);
            for (var i = 0; i < 110; i++)
                c.Block(i % 2 == 0 ? Makings.Dark : RadioClay.Enamel, new(i * 0.75488f % 1 * 26 - 13, i * 0.56984f % 1 * 21 - 10.5f, 0.5f), new(0.8f + i % 3 * 0.5f, 0.5f, 0.3f), 0.1f);
            return;
        }
        c.Cut(new(new(36, 138, 118), Grain.None) { Glow = 0.4f }, RadioClay.Rounded(29, 24, 6), 0.8f, 0.3f);
        c.Rod(RadioClay.Faint, 0.4f, 0.4f, 0, new(-10, -7, 0.6f), new(10, -7, 0.6f), new(10, 7, 0.6f), new(-10, 7, 0.6f), new(-10, -7, 0.6f));
        c.Ball(RadioClay.Light, new(-2, -1, 0.6f), new Vector3(1.6f, 1.6f, 0.6f));
    });
}
