using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The page with all languages, for the first start and the settings.</summary>
internal static class LanguagePanel
{
    private const float CellHeight = 84, Gap = 20;

    /// <returns>The page, and the button that goes on: what it does depends on where the page lies.</returns>
    public static (LanguagePage Page, PushButton Continue) Languages(this SceneObject pages)
    {
        var panel = pages.PopUp(1584, 776, " ");
        panel.Whole!.Name = "languages";
        var page = panel.Whole.Add<LanguagePage>();
        (page.languagePanel, page.LanguageText) = (panel, panel.Title);

        var field = panel.Field!.AddChild("field");
        field.AddBox().Stretch();
        var cells = field.Column(0, new(48, 72, 48, 48)).Table(CellHeight, columns: 5, spacing: Gap);
        for (var i = 0; i < LanguagePage.Names.Count; i++)
            page.languageSlotObjects.Add(Slot(cells, LanguagePage.Names[i], i + 1));

        var button = field.Button(" ", plate: Plate.Main, size: 38).At(Side.BottomEnd, 48, 44, 858, 92);
        page.ContinueText = button.Object.Require<Feel>().Face!.Require<ButtonFace>().Text;
        return (page, button);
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
