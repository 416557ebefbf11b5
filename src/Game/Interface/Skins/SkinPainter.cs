using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>Paints each kind of skin. Sizes are layout units.</summary>
internal static partial class SkinPainter
{
    private static readonly Colour disabledVeil = Colour.Hex("#2A2838B8");

    /// <summary>How far shadows and glow reach beyond the box.</summary>
    public static float Overhang(Skins skin) => skin switch
    {
        Skins.Panel or Skins.PaperPanel or Skins.Phone or Skins.Stop => 110,
        Skins.BrassPlate or Skins.WoodPlate or Skins.ClaretPlate or Skins.QuietPlate or Skins.RoundButton or Skins.Card or Skins.Knob => 44,
        Skins.TitlePlate or Skins.Star or Skins.Choice or Skins.OptionList or Skins.Frame or Skins.NightPlate => 36,
        Skins.Rule or Skins.Caption or Skins.Night or Skins.Board => 0,
        _ => 24,
    };

    public static bool HasRing(Skins skin) => skin is Skins.BrassPlate or Skins.WoodPlate or Skins.ClaretPlate or Skins.QuietPlate
        or Skins.RoundButton or Skins.Card or Skins.Choice or Skins.Knob or Skins.Switch or Skins.Tick or Skins.Tab or Skins.Chip or Skins.Field
        or Skins.Slot or Skins.Cell or Skins.Option or Skins.Stop;

    public static void Paint(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        if (look.IsRing)
        {
            PaintRing(canvas, box, look.Skin);
            return;
        }
        switch (look.Skin)
        {
            case Skins.BrassPlate or Skins.WoodPlate or Skins.ClaretPlate or Skins.QuietPlate: PaintPlate(canvas, box, look); break;
            case Skins.TitlePlate: PaintTitlePlate(canvas, box); break;
            case Skins.NightPlate: PaintNightPlate(canvas, box); break;
            case Skins.RoundButton: PaintRound(canvas, box, look); break;
            case Skins.Tab: PaintTab(canvas, box, look); break;

            case Skins.Panel or Skins.PaperPanel: PaintPanel(canvas, box, look.Skin == Skins.PaperPanel); break;
            case Skins.OpenPanel: PaintOpenPanel(canvas, box); break;
            case Skins.Frame: PaintFrame(canvas, box); break;
            case Skins.Card: PaintCard(canvas, box, look); break;
            case Skins.Slot: PaintSlot(canvas, box, look); break;
            case Skins.Cell: PaintCell(canvas, box, look); break;
            case Skins.Phone: PaintPhone(canvas, box); break;
            case Skins.Caption: PaintCaption(canvas, box); break;
            case Skins.Board: PaintBoard(canvas, box, (Side)look.Variant); break;
            case Skins.Night: PaintNightGround(canvas, box); break;
            case Skins.Rule: PaintRule(canvas, box, look.Hue); break;

            case Skins.Groove: PaintGroove(canvas, box); break;
            case Skins.Fill: PaintFill(canvas, box, look.Hue); break;
            case Skins.Knob: PaintKnob(canvas, box, look); break;
            case Skins.Switch: PaintSwitch(canvas, box, look.IsOn); break;
            case Skins.OffMark: PaintOffMark(canvas, box); break;
            case Skins.Tick: PaintTick(canvas, box); break;
            case Skins.ScrollTrack: PaintScrollTrack(canvas, box); break;
            case Skins.ScrollKnob: PaintScrollKnob(canvas, box, look); break;

            case Skins.Choice or Skins.Field: PaintChoice(canvas, box, look); break;
            case Skins.OptionList: PaintOptionList(canvas, box); break;
            case Skins.Option: PaintOption(canvas, box, look); break;
            case Skins.Hook: PaintHook(canvas, box); break;
            case Skins.Plus: PaintPlus(canvas, box); break;
            case Skins.Chip: PaintChip(canvas, box, look); break;
            case Skins.Badge: PaintBadge(canvas, box, look.Hue); break;
            case Skins.Tag: PaintTag(canvas, box, look.Hue); break;
            case Skins.Stop: PaintStop(canvas, box, look); break;
            case Skins.Cameo: PaintCameo(canvas, box); break;
            case Skins.Sheet: PaintSheet(canvas, box); break;
            case Skins.Note: PaintNote(canvas, box, look.Hue); break;
            case Skins.NoteTail: PaintNoteTail(canvas, box, look.Hue); break;
            case Skins.Star: PaintStar(canvas, box, look.IsOn); break;
            case Skins.Medal: PaintMedal(canvas, box, look.IsOn); break;
        }
    }

    private static void PaintRing(SKCanvas canvas, SKRect box, Skins skin)
    {
        using var shape = skin switch
        {
            Skins.BrassPlate or Skins.WoodPlate or Skins.ClaretPlate or Skins.QuietPlate => box.Grown(7).Plate(CutOf(box) + 1),
            Skins.RoundButton or Skins.Knob or Skins.Switch or Skins.Chip or Skins.Stop => box.Grown(7).Pill(),
            _ => box.Grown(6).Rounded(18),
        };
        canvas.Outline(shape, Palette.Moon, 4);
    }
}
