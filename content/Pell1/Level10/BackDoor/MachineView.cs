/*
 * Lets the player type four tooth heights into the key machine and have them judged. AtKeyMachine
 * opens the close-up and ties the riddle to the level script. MachineView paints the display, the
 * digits and the crank as separate parts. MachinePad gives those paintings to the pad, together
 * with the code to be met. KeyAt and Window hold the shared geometry, so that what is painted and
 * what is pressed stay in the same place.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtKeyMachine(Thing machine)
    {
        var keys = ZoomShot(46, machine, MachineView.Ground);
        // The pad's code is KeyPanel.Heights joined without gaps: heights 2, 5, 1, 4 would be
        // asked for as 2514. A height of two digits would take up two places.
        heights = Riddle(8, keys, new MachinePad(), tips: 11);
        heights.Solved.Calls(script.BG6_SolvingTwoComplete);
        heights.Rules<CodeBoard>().Refused.Calls(Hub.ShowAlphaText, "Pell_L10_WrongHeights");
        // This area is as large as the pad's whole view and answers with Line(63). The script gets
        // hold of the cover through heightsUnknown below.
        var unknown = keys.Area("heights unknown", 0, 0, 1260, 860).Says(Line(63));
        keys.Greets(Line(63), of: unknown).Greets(Play("Heights"));
        script.heightsUnknown = heights.CoveredBy(unknown);
    }
}

/// <summary>The machine in its clamp: a display, ten keys, a crank. Four steps and an arrow say how it wants to be
/// told.</summary>
internal sealed class MachineView() : CloseUp(PensionLight.BackDoor)
{
    public static readonly SKColor Light = new(176, 250, 186);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// are taken from it.
    /// </summary>
    private static readonly MachineView View = new();
    public static Painting Ground { get; } = View.Background("machine-view");
    /// <summary>What is asked: the height of each tooth, from the bow to the tip.</summary>
    public static Painting Display { get; } = View.Part("machine-display");

    /// <summary>From 0 to 9, and one that deletes.</summary>
    public static IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11)
        .Select(key => View.Part($"machine-key-{key}", SKRectI.Round(KeyAt(key).Shrink(-CodePad.KeyMargin))))];

    /// <summary>The crank's key: now it may cut.</summary>
    public static Painting Cut { get; } = View.Part("machine-cut", SKRectI.Round(KeyAt(11).Shrink(-CodePad.KeyMargin)));

    /// <summary>
    /// X is the middle of a digit: 480, 580, 680 and 780 for the four places. The teeth on the
    /// display are centred on the same values.
    /// </summary>
    public static SKPoint Window(int number) => new(480 + number * 100, 268);

    /// <summary>
    /// Six keys to a row, the second row set in by half a step of 59. Key 7 gives 190 + 118 + 59 =
    /// 367 and 470 + 128 = 598. The crank, 11, is 240 high and so ends at 710, level with the
    /// second row.
    /// </summary>
    private static SKRect KeyAt(int key) => key == 11 ? Paths.Rect(930, 470, 150, 240)
        : Paths.Rect(190 + key % 6 * 118 + key / 6 * 59, 470 + key / 6 * 128, 104, 112);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, PensionLight.Navy.Lit(0.3f), 180, upright: true);
            p.Sculpt((c, plan) =>
            {
                var body = Makings.Glaze(new(250, 186, 78));
                c.Cut(body, "M-55 44L-50 -31C-49 -37 49 -37 50 -31L55 44Z", 5, 1.8f);
                plan.Slab(c, body.Lit(0.14f), new(160, 440, 1110, 742), 1, 3, 1.4f);
                using (plan.From(c, 1020, 250, 3))
                {
                    c.Cut(Makings.Glaze(new(206, 220, 228)), Makings.Cog(16, 8, 9.8f), 1.6f, 0.3f);
                    c.Rod(Makings.Glaze(new(206, 62, 58)), 1.3f, 1.3f, 0, new(0, 0, 1.6f), new(4.4f, -4.4f, 2));
                    c.Ball(Makings.Glaze(new(206, 62, 58)), new(4.6f, -4.6f, 3), 2.1f);
                    c.Ball(Material.Brass, new(0, 0, 1.6f), new Vector3(2.2f, 2.2f, 1.2f));
                }
                // A key that it has cut hangs on it, and those who wait for one.
                using (plan.From(c, 250, 190, 3))
                    c.Sign(Makings.Glaze(new(214, 124, 48)), "key", new(0, 3, 0), 14);
            });
            for (var key = 0; key <= 11; key++)
                Key(p, key);
        });
        s.Apart("machine-display", p =>
        {
            var screen = new SKRect(400, 96, 860, 336);
            p.Plate(screen.Shrink(-14), Material.Iron.Lit(0.1f), 20, 6);
            p.Fill(screen, new(28, 56, 46), 10);
            // A key lies behind the digits, its bow at the left.
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(Window(i).X - 18, 146, 36, 32), Light.Fade(0.6f));
            // The shaft, 8 thick around y = 180, meets the teeth that end at 178. The arrow
            // beneath it points from bow to tip, the order in which the digits are typed.
            p.Line(440, 180, 826, 180, Light.Fade(0.8f), 8);
            p.Line(Paths.Circle(426, 180, 16), Light.Fade(0.8f), 7);
            p.Line(Paths.Parse("M440 206L816 206M800 196L820 206L800 216"), Light.Fade(0.5f), 5);
            p.Shining(Paths.Box(screen), 0.7f);
        });
        for (var i = 0; i <= 11; i++)
        {
            // The loop has one i for all its rounds. A painter that ran later would find it at 12,
            // so each round keeps a copy.
            var key = i;
            s.Apart(key == 11 ? "machine-cut" : $"machine-key-{key}", p => Key(p, key));
        }
    }

    /// <summary>
    /// Paints a key for the ground and again for its separate part; one method for both makes them
    /// coincide. 10 is the arrow that deletes, 11 the green one that cuts.
    /// </summary>
    private static void Key(Painter p, int number)
    {
        var (key, ink) = (KeyAt(number), new SKColor(58, 44, 52));
        p.Shadow(key, 7, radius: 30);
        p.Form(key,
            new(number switch { 10 => new(214, 120, 112), 11 => new(96, 176, 112), _ => new(246, 238, 220) },
                Grain.None, Gloss: 0.2f),
            30);
        if (number < 10)
            p.Text($"{number}", key.MidX, key.MidY + 24, 68, ink);
        else if (number == 10)
            p.Line(Paths.Parse("M24 0L-24 0M-6 -19L-24 0L-6 19", key.MidX, key.MidY), ink, 8);
        else
            p.Print("game-icons:key", key.MidX, key.MidY, 110, new(250, 250, 236));
    }
}

/// <summary>The machine that cuts keys: how high each tooth is, from the bow to the tip.</summary>
public sealed class MachinePad() : CallPad(string.Concat(KeyPanel.Heights), LevelManager_10.MachinePadSolved)
{
    protected override Painting Plate => MachineView.Display;

    protected override Painting Call => MachineView.Cut;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("machine-digit", 90, MachineView.Light);

    protected override IReadOnlyList<Painting> Keys => MachineView.Keys;

    protected override SKPoint Window(int number) => MachineView.Window(number);
}
