/*
 * Lays out pages that are a paper window with a long text to scroll. Each page below calls Sheet,
 * which makes the window and its scroll view, and then Fill, which writes numbered paragraphs into
 * that view. PrivacyScene also reserves more room at the foot for a button and reaches back into
 * the written text, so there Fill has to come first.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Parchment with a longer text on it.</summary>
public abstract class ReadingScene<T> : PageScene<T> where T : Component, IPage, new()
{
    private const float Width = 1160, Edge = 64;

    /// <summary>An empty sheet whose content scrolls.</summary>
    /// <param name="foot">Free room below it.</param>
    protected static (Panel Panel, ScrollView View) Sheet(SceneObject page, string title, float height, float foot = Edge)
    {
        var panel = Window(page, Width, height, title, isPaper: true);
        var area = panel.Field!.AddChild("sheet");
        // The box loses Edge at both sides and at the top, and foot at the bottom. Half the
        // difference then moves it up: with foot 140 it is 204 shorter and 38 higher, which leaves
        // 64 above and 140 below.
        var box = area.AddBox().Stretch();
        (box.SizeDelta, box.Offset) = (new(-2 * Edge, -Edge - foot), new(0, (foot - Edge) / 2));
        var view = area.ScrollingColumn(24, new(0, 0, 40, 0));
        var bar = area.BarFor(view).At(Side.End, 0, 0, 14, 0).Object.AddBox();
        (bar.AnchorMin, bar.AnchorMax) = (new(1, 0), new(1, 1));
        return (panel, view);
    }

    /// <summary>Writes the paragraphs of a text, whose keys have a number behind its name.</summary>
    protected static void Fill(ScrollView view, string name, int paragraphs)
    {
        // Keys count from 1, so "Privacy" with 4 writes Privacy_1 to Privacy_4.
        for (var i = 1; i <= paragraphs; i++)
            view.Content!.Write($"{name}_{i}", TextStyles.Body.At(31), Palette.Ink).FittingHeight();
    }
}

public sealed class PrivacyScene : ReadingScene<PrivacyPolicy>
{
    protected override void Build(SceneObject page, PrivacyPolicy privacy)
    {
        var (panel, view) = Sheet(page, "Privacy_Title", height: 700, foot: 140);
        Fill(view, "Privacy", paragraphs: 4);
        // Index 1 is the second paragraph, Privacy_2; fewer than two paragraphs would make this
        // fail.
        privacy.SharedText = view.Content!.Children[1].Add<LocalizeText>();
        privacy.contactUs = panel.Field!.Button("Privacy_Contact", Signs.Chat).At(Side.Bottom, 0, 36, 420, 76);
    }
}

public sealed class TermsScene : ReadingScene<TermsOfUse>
{
    protected override void Build(SceneObject page, TermsOfUse terms) => Fill(Sheet(page, "Terms_Title", height: 700).View, "Terms", paragraphs: 4);
}
