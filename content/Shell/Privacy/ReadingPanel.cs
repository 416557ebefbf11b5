/*
 * Builds scrolling texts on paper. Privacy and TermsOfUse both go through Reading, which takes an
 * empty Sheet, writes the numbered paragraphs into its scroll view and adds the PrivacyPolicy that
 * runs the page.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Parchment with a longer text on it.</summary>
internal static class ReadingPanel
{
    private const float Width = 1160, Edge = 64;

    public static PrivacyPolicy Privacy(this SceneObject pages) => pages.Reading("Privacy", paragraphs: 4, hasContact: true);

    public static PrivacyPolicy TermsOfUse(this SceneObject pages) => pages.Reading("Terms", paragraphs: 4);

    /// <summary>An empty sheet whose content scrolls.</summary>
    public static (Panel Panel, ScrollView View) Sheet(this SceneObject pages, string title, float height, float foot = Edge)
    {
        var panel = pages.PopUp(Width, height, title, closes: true, isPaper: true);
        var area = panel.Field!.AddChild("sheet");
        // The area fills the field less 64 at the top and sides and foot below. With a foot of 140
        // it loses 204 in height, 102 at each end, and moves up by 38, which leaves 64 above and
        // 140 below.
        var box = area.AddBox().Stretch();
        (box.SizeDelta, box.Offset) = (new(-2 * Edge, -Edge - foot), new(0, (foot - Edge) / 2));
        var view = area.ScrollingColumn(24, new(0, 0, 40, 0));
        var bar = area.BarFor(view).At(Side.End, 0, 0, 14, 0).Object.AddBox();
        (bar.AnchorMin, bar.AnchorMax) = (new(1, 0), new(1, 1));
        return (panel, view);
    }

    /// <param name="name">Key of the title; the paragraphs have a number behind it.</param>
    private static PrivacyPolicy Reading(this SceneObject pages, string name, int paragraphs, bool hasContact = false)
    {
        // The contact button reaches from 36 to 112 above the lower edge, so a foot of 140 keeps
        // the text 28 clear of it.
        var (panel, view) = pages.Sheet($"{name}_Title", height: 700, foot: hasContact ? 140 : Edge);
        panel.Whole!.Name = name;
        // Counts from 1, as the keys do: Privacy_1 to Privacy_4.
        for (var i = 1; i <= paragraphs; i++)
            view.Content!.Write($"{name}_{i}", TextStyles.Body.At(31), Palette.Ink).FittingHeight();
        var page = panel.Whole.Add<PrivacyPolicy>();
        (page.PrivacyPanel, page.privacyScrollView) = (panel, view);
        if (hasContact)
            page.contactUs = panel.Field!.Button("Privacy_Contact", Signs.Chat).At(Side.Bottom, 0, 36, 420, 76);
        return page;
    }
}
