using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private Solving faces = null!;

    /// <summary>Whoever answers it gets its recipe, to be read beside the organ.</summary>
    private void AtComputer()
    {
        var computer = ZoomShot(23, test.Area("computer", 390, 330, 190, 190), Blank.View("computer-view"));
        var printed = computer.Collectable(Recipe, Blank.Part("recipe", 500, 500, 200, 260)).Hidden();
        var question = new FacesLock();
        faces = Lock(1, computer, question, script.Solving_1Completed, tips: 0).Lacks("Pell_L13_NoCode");
        computer.Greets(Line(61), of: faces);
        script.SystemSolving = question.Board;
        script.Answered.Hides(faces).Shows(printed);
    }
}

/// <summary>How did he like it? Above each wheel something to taste, on it six faces of Inspector.</summary>
public sealed class FacesLock() : Keypad("3245", "Solving_1Completed", hint: 139)
{
    protected override Painting Plate { get; } = PlateOf("faces-plate", Mood.Lamplight, Material.Steel, "mason-jar", "honey-jar", "drop", "bell-pepper");

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("inspectors-face", "mouse", "night-sleep", "sunflower", "water-drop", "tongue", "nose-side");
}
