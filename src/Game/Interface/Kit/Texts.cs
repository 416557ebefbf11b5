using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Game.Interface;

/// <summary>Makes texts, symbols and pictures.</summary>
public static class Texts
{
    /// <summary>A text that fills its parent until it is given a place.</summary>
    public static Label Write(this SceneObject parent, string text, TextStyle style, Colour? colour = null)
    {
        var label = parent.Put<Label>("text").Filling();
        (label.Text, label.Style, label.Colour) = (text, style, colour ?? Palette.Paper100);
        return label;
    }

    /// <summary>Says which numbers stand in a text.</summary>
    public static Label Of(this Label label, params IEnumerable<int> numbers)
    {
        label.Object.GetOrAdd<LocalizeText>().Numbers = [.. numbers];
        return label;
    }

    /// <summary>Takes all words on an object and below it as keys of texts, which show in the player's language.</summary>
    public static SceneObject Localized(this SceneObject item)
    {
        foreach (var label in item.AllBelow<Label>(includeHidden: true).Where(label => label.Text.Any(char.IsLetter)).ToArray())
            label.Object.GetOrAdd<LocalizeText>().LocalizationKey = label.Text;
        return item;
    }

    /// <summary>Makes the box of a text as high as the text, for columns.</summary>
    public static Label FittingHeight(this Label label)
    {
        label.Object.AddBox().Pivot = new(0.5f, 1);
        label.Object.Add<FitText>();
        return label;
    }

    /// <summary>Makes the box of a text as large as the text, for rows.</summary>
    public static Label Fitting(this Label label, float widest = 0)
    {
        var fit = label.Object.Add<FitText>();
        (fit.FitsWidth, fit.Widest) = (true, widest);
        return label;
    }

    /// <summary>One of <see cref="Signs"/>.</summary>
    public static Sign Symbol(this SceneObject parent, string sign, Colour? top = null, Colour? foot = null, float shade = 0.45f)
    {
        var symbol = parent.Put<Sign>(sign).Filling();
        (symbol.Name, symbol.Colour, symbol.Foot, symbol.Shade) = (sign, top ?? Palette.Brass100, foot, shade);
        return symbol;
    }

    /// <summary>A coloured thing, as large as its box allows.</summary>
    public static Image Thing(this SceneObject parent, Picture thing)
    {
        var image = parent.Put<Image>(NameOf(thing)).Filling();
        (image.Picture, image.KeepsProportions, image.TakesHits) = (thing, true, false);
        return image;
    }

    /// <summary>A picture's name without its scene: names of objects have no slashes, or paths would not lead to them.</summary>
    internal static string NameOf(Picture thing) => thing.Name[(thing.Name.LastIndexOf('/') + 1)..];

    /// <summary>A thin brass line between parts of a page.</summary>
    public static Skin Rule(this SceneObject parent)
    {
        var rule = parent.Put<Skin>("rule").Sized(100, 2);
        rule.Kind = Skins.Rule;
        return rule;
    }

    /// <summary>A surface without anything on it.</summary>
    public static Skin Surface(this SceneObject parent, Skins kind, Colour hue = default)
    {
        var skin = parent.Put<Skin>(kind.ToString()).Filling();
        (skin.Kind, skin.Hue) = (kind, hue);
        return skin;
    }

    /// <summary>Takes the colour of the control that it stands on.</summary>
    internal static T FadeWith<T>(this T ink, Colour normal, Colour? lit = null) where T : Drawable
    {
        var colours = ink.Object.Add<StateInk>();
        (colours.Normal, colours.Lit) = (normal, lit);
        return ink;
    }
}
