using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_13;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private Solving faces = null!;

    /// <summary>Whoever answers it gets its recipe, to be read beside the organ.</summary>
    private void AtComputer()
    {
        var computer = ZoomShot(23, test.Area("computer", 404, 394, 184, 180), ComputerView.Ground);
        var printed = computer.Collectable(Recipe, ComputerView.Recipe).Hidden();
        faces = Lock(1, computer, new FacesLock(), script.Solving_1Completed, tips: 0).Lacks("Pell_L13_NoCode").Recalls("Pell_L13_Recalls_Faces");
        computer.Greets(Line(61), of: faces);
        salts.Clue(faces.Solved).KnownAs(LevelManager_13.FacesLockSolved);
        salts.Clue(Step(2, 0)).KnownAs("Cupdropped");       // there has to be something to fill
        script.Answered.Hides(faces).Shows(printed);
        faces.Solved.Calls(Sound(TestSounds.Printing).Play);
    }
}

/// <summary>It only wants to know how he liked it.</summary>
internal sealed class ComputerView() : SmallSet(LabLight.TestRoom, centimetre: 15, above: 6, far: 130)
{
    private static readonly ComputerView View = new();
    public static Painting Ground { get; } = View.Background("computer");
    public static Painting Recipe { get; } = View.Part("recipe-in-the-slot");

    protected override void Behind(Painter p) => TestRoom.Behind(p, 500, 480, 2.8f);

    protected override void Build(Set set)
    {
        set.Boards(LabLight.Teal, 0, 25, 0, 120, 70, boards: 3);
        set.Put(TestFurniture.ComputerAlone, 0, 25, -6);
        set.Put(Finds.Mug, -36, 25, 6, turn: -30);
        set.Put(Finds.Cactus, 37, 25, -4);
        set.Put(Finds.RubberDuck, 33, 25, 16, turn: -40, scale: 0.8f);
        set.Apart("recipe-in-the-slot", LabThings.Recipe, -6, 20, 20, turn: 6, nod: -10, roll: -5, scale: 1.1f);
    }
}

/// <summary>How did he like it? Above each wheel something to taste, on it six faces of Inspector.</summary>
public sealed class FacesLock() : Keypad("3245", LevelManager_13.FacesLockSolved, hint: 139)
{
    private static readonly Sculpture[] Asked = [Verdicts.Mustard, Verdicts.Jam, Verdicts.GlueOnly, Verdicts.Pepper];

    protected override Painting Plate { get; } = PlateOf("faces-plate", Mood.Board, Makings.Glaze(new(214, 70, 108)), wheels: 4, (p, i, x, y) =>
    {
        var screen = Paths.Rect(x - 62, 164, 124, 100);
        p.Plate(screen.Shrink(-8), new Material(new(150, 140, 122), Grain.Plaster, 0.5f, 0.4f), 20, 3);
        using (var glass = Paths.Box(screen, 16))
        {
            p.Blend(glass, new(0, screen.Top), new(0, screen.Bottom), new(170, 246, 224), new(66, 168, 156));
            p.Hollow(glass, 8, 0.6f);
        }
        var thing = Asked[i].Seen();
        p.Put(thing, x, screen.Bottom - 8, MathF.Min(84, 100 / thing.Bounds.Width * thing.Bounds.Height), Footing.Free);
        if (i == 0)
            Medal(p, Lock(4).X, 262);
    });

    /// <summary>Whose faces they are.</summary>
    private static void Medal(Painter p, float x, float y)
    {
        using (var disc = Paths.Circle(x, y, 74))
            p.Shadow(disc, 8, 0.7f);
        p.Sculpt(x, y, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Makings.Brass, "M0 0L7.4 0L7.4 -1.6L6.6 -2.4L5.8 -1.2L0 -1.2Z", 0.4f);
        });
        p.Put(Inspector.Seen(), x, y + 46, 92, Footing.Free);
    }

    private static readonly Sculpture Inspector = new(c => Animals.RatHead(c, new()));

    protected override IReadOnlyList<Painting> Faces { get; } = [.. Enumerable.Range(0, Verdicts.Faces.Length).Select(face =>
        KeypadPaintings.Face($"inspectors-face-{face}", face, Verdicts.Faces.Length, Draw))];

    private static void Draw(Painter p, int face, float y)
    {
        var head = Verdicts.Faces[face].Seen();
        var size = MathF.Min(92 / head.Bounds.Height, 108 / head.Bounds.Width);
        p.Put(head, KeypadPaintings.Width / 2f, y + head.Bounds.Height * size / 2, head.Bounds.Height * size, Footing.Free);
    }
}
