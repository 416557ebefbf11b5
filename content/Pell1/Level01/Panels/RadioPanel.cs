/*
 * Paints the radio on velvet, with four wires and the back cover as parts that can go one at a
 * time.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The radio from behind, open.</summary>
internal sealed class RadioPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.Radio, 630, 710, 560, Footing.Lying);
        });
        // The wires stand 120 apart, from 450 to 810, which centres the row on the radio's 630.
        s.Apart("radio-panel-blue", p => p.Put(Items.BlueWire, 450, 500, 130, Footing.Lying));
        s.Apart("radio-panel-red", p => p.Put(Items.RedWire, 570, 500, 130, Footing.Lying));
        s.Apart("radio-panel-cyan", p => p.Put(Items.CyanWire, 690, 500, 130, Footing.Lying));
        s.Apart("radio-panel-green", p => p.Put(Items.GreenWire, 810, 500, 130, Footing.Lying));
        s.Apart("radio-panel-back", p => p.Plate(Paths.Rect(330, 250, 600, 340), Material.Walnut));
    }
}
