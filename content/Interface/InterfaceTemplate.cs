/*
 * Fills the InterfaceBook with the outlines of the symbols and with the sounds, and has an icon
 * made for each name in Things.All. A name that begins with the silver prefix has no drawing
 * looked up under its full name: Drawing cuts the prefix off and Silvered recolours the picture of
 * the rest.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Interface;

/// <summary>What every page needs: symbols, sounds and the pictures on counters.</summary>
public sealed class InterfaceTemplate : SceneDesign
{
    /// <summary>
    /// The blank at the end is part of the prefix: "silver key" leaves "key", while a word that
    /// merely starts with the same letters does not match.
    /// </summary>
    private const string Silver = "silver ";

    private static readonly SoundRecipe[] sounds =
    [
        InterfaceSounds.BrassLatch, InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick, InterfaceSounds.SwitchUp, InterfaceSounds.SwitchDown,
        InterfaceSounds.SliderTick, InterfaceSounds.PageTurn, InterfaceSounds.PanelOpen, InterfaceSounds.PanelShut, InterfaceSounds.Refused,
        InterfaceSounds.ItemTaken, InterfaceSounds.Coins, InterfaceSounds.Star1, InterfaceSounds.Star2, InterfaceSounds.Star3,
    ];

    public override string Name => InterfaceBook.Template;

    protected override void Build()
    {
        var book = Root("interface").Add<InterfaceBook>();
        foreach (var sign in Signs.FromPackage)
            book.Signs.Add(new(sign, Icons.OutlineOf(sign)));
        foreach (var sound in sounds)
            book.Sounds.Add(Use(sound));
        // Unlike the sounds, the icons are not added to the book; the call to Use is all that
        // happens to them here.
        foreach (var thing in Things.All)
            Use(ItemIcon.Of(thing, Drawing(thing)));
    }

    /// <summary>A golden thing in silver.</summary>
    internal static Prop Silvered(string thing) => new Figure(new SKRect(-50, -100, 50, 0), p =>
        p.Put(new Prop(thing) { Tint = new(214, 224, 240), Saturation = 0.04f, Relief = 0.5f }, 0, 0, 100, Footing.Free));

    private static Prop Drawing(string thing) =>
        (thing.StartsWith(Silver, StringComparison.Ordinal) ? Silvered(thing[Silver.Length..]) : new Prop(thing)) with { Relief = 0.5f };
}
