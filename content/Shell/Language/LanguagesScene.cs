using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The page with all languages, for the first start and the settings.</summary>
public sealed class LanguagesScene : PageScene<LanguagePage>
{
    private const float CellHeight = 84, Gap = 20;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["German"] = When(page => page.HandleSlotManager(page.languageSlotObjects[(int)Languages.GERMAN])),
    };

    protected override void Build(SceneObject page, LanguagePage languages)
    {
        var panel = Window(page, 1584, 776, " ");
        languages.LanguageText = panel.Title;

        var field = panel.Field!.AddChild("field");
        field.AddBox().Stretch();
        var cells = field.Column(0, new(48, 72, 48, 48)).Table(CellHeight, columns: 5, spacing: Gap);
        for (var i = 0; i < LanguagePage.Names.Count; i++)
            languages.languageSlotObjects.Add(Slot(cells, LanguagePage.Names[i], i + 1));

        languages.ContinueButton = field.Button(" ", plate: Plate.Main, size: 38).At(Side.BottomEnd, 48, 44, 564, 92);
        languages.ContinueText = languages.ContinueButton.Object.Require<Feel>().Face!.Require<ButtonFace>().Text;
    }

    private static LanguageSlot Slot(SceneObject cells, string name, int id)
    {
        var cell = cells.Cell(name);
        var face = cell.Object.Require<Feel>().Face!;
        var slot = cell.Object.Add<LanguageSlot>();
        (slot.LanguageId, slot.Ground) = (id, face.Get<Skin>());
        var tick = face.Surface(Skins.Badge, Palette.Sage.Lit(-0.2f)).At(Side.TopEnd, -14, -16, 46, 46);
        tick.Object.Symbol(Signs.Tick, Palette.Paper100, shade: 0).Filling(10);
        slot.Tick = tick.Object;
        return slot;
    }
}
