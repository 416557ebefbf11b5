using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What Oriska's house is made of: mint, pink and chrome.</summary>
internal static class SurgeryMaterials
{
    public static readonly Material Mint = new(new(158, 212, 190), Grain.Plaster, 1, 0.22f);
    public static readonly Material MintEnamel = new(new(136, 204, 178), Grain.None, Gloss: 0.3f);
    public static readonly Material Pink = new(new(238, 164, 168), Grain.Plaster, 1, 0.22f);
    public static readonly Material PinkEnamel = new(new(236, 150, 158), Grain.None, Gloss: 0.3f);
    public static readonly Material PinkLeather = new(new(222, 124, 136), Grain.Leather, 1, 0.5f, 0.12f);
    public static readonly Material Cream = new(new(244, 232, 208), Grain.Plaster, 1, 0.22f);
    public static readonly Material CreamEnamel = new(new(246, 236, 214), Grain.None, Gloss: 0.25f);
    public static readonly Material Chrome = new(new(196, 206, 212), Grain.Metal, 1, 0.2f, 0.95f);
    /// <summary>Steel in large sheets, wiped a thousand times: it reflects nothing.</summary>
    public static readonly Material Sheet = new(new(170, 182, 192), Grain.None, 1, 0, 0.35f);

    public static readonly Material WaitingRoomPaper = new(new(136, 84, 140), Grain.Paper, 1, 0.6f) { Print = Prints.Sun };
    public static readonly Material Rubber = new(new(62, 62, 72), Grain.Leather, 1, 0.6f);
}
