using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>What a skin shows.</summary>
public enum Skins
{
    BrassPlate, WoodPlate, ClaretPlate, QuietPlate, TitlePlate, NightPlate,
    RoundButton, Tab, Panel, PaperPanel, OpenPanel, Frame, Card, Slot, Cell, Phone, Caption, Rule, Night, Board,
    Groove, Fill, Knob, Switch, OffMark, Tick, ScrollTrack, ScrollKnob, Choice, OptionList, Option, Hook, Field,
    Chip, Plus, Badge, Tag, Star, Medal, Stop, Cameo, Sheet, Note, NoteTail,
}

/// <summary>All that the picture of a skin depends on, besides its size.</summary>
public readonly record struct SkinLook(Skins Skin, ControlState State, Colour Hue, bool IsOn, bool IsRing, int Variant);

/// <summary>A surface of the interface: carved wood, brass, enamel or parchment. On a control it fades from state to state.</summary>
public sealed class Skin : PaintedElement<SkinLook>
{
    private const float LongCard = 800, Faint = 0.4f;

    private Feel? feel;

    public Skins Kind { get; set => Set(ref field, value); }

    /// <summary>Its own colour where the kind allows one: enamel, tags, bars.</summary>
    public Colour Hue { get; set => Set(ref field, value); }

    /// <summary>Set, chosen, won: what the kind has two looks for.</summary>
    public bool IsLit { get; set => Set(ref field, value); }

    /// <summary>Another piece of the same wood.</summary>
    public int Variant { get; set => Set(ref field, value); }

    protected override SkinLook Look =>
        new(Kind, feel is { IsOff: true } ? ControlState.Disabled : ControlState.Normal, Hue, IsLit, false, Variant);

    protected override float Overhang => SkinPainter.Overhang(Kind);

    protected override bool PaintsBeside(float opacity) =>
        opacity < Faint || Kind is Skins.Panel or Skins.PaperPanel or Skins.OpenPanel or Skins.Phone || Kind == Skins.Card && Object.Box!.Size.X > LongCard;

    protected override void Created() => Grain.Prepare();

    protected override void Enabled() => feel = Object.GetAbove<Feel>();

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        var look = Look;
        var (hover, press) = look.State == ControlState.Disabled || feel is null ? (0, 0) : (feel.Hover, feel.Press);
        if (hover < 1 && press < 1)
            Draw(canvas, look, opacity);
        if (hover > 0 && press < 1)
            Draw(canvas, look with { State = ControlState.Hover }, opacity * hover);
        if (press > 0)
            Draw(canvas, look with { State = ControlState.Pressed }, opacity * press);
        if (feel is { Ring: > 0 } && SkinPainter.HasRing(Kind))
            Draw(canvas, look with { State = ControlState.Normal, IsRing = true }, opacity * feel.Ring);
    }

    protected override void Paint(SKCanvas canvas, SKRect box, SkinLook look) => SkinPainter.Paint(canvas, box, look);

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Changed();
    }
}
