namespace BrindleCove.Content.Kit;

/// <summary>What people wear. A class of its own, so that all of it is there before anybody is dressed.</summary>
internal static class PuppetClothes
{
    public static readonly Material
        Blue = new(new(112, 150, 206), Grain.Cloth), Chestnut = new(new(146, 88, 54), Grain.Cloth),
            Candle = new(new(250, 208, 120), Grain.Cloth), White = new(new(220, 226, 214), Grain.Cloth, 1, 0.6f),
        Slate = new(new(52, 66, 72), Grain.Cloth), Violet = new(new(126, 84, 172), Grain.Cloth),
        Turquoise = new(new(70, 176, 172), Grain.Cloth), Wine = new(new(164, 44, 46), Grain.Cloth),
        Yellow = new(new(232, 184, 66), Grain.Cloth), Leaf = new(new(122, 166, 62), Grain.Leather, 1, 0.5f),
        Gold = new(new(248, 212, 118), Grain.Cloth, 1, 0.6f), Porridge = new(new(236, 204, 122), Grain.Cloth, 1, 0.6f),
        LampGreen = new(new(46, 122, 88), Grain.Cloth), Cocoa = new(new(120, 74, 54), Grain.Cloth),
        Orange = new(new(226, 124, 52), Grain.Cloth), Straw = new(new(226, 186, 108), Grain.Wood, 1, 0.9f),
        Linen = new(new(238, 230, 212), Grain.Cloth, 0.7f, 0.5f), Dust = new(new(150, 118, 88), Grain.Cloth, 1.4f),
        Wool = new(new(104, 138, 84), Grain.Cloth, 1.8f, 1),
        Rose = new(new(214, 96, 116), Grain.Cloth), Paper = new(new(246, 238, 216), Grain.Paper, 1, 0.4f),
        Black = new(new(46, 44, 58), Grain.Leather, 1, 0.5f, 0.3f), Leather =
        new(new(118, 68, 46), Grain.Leather, 1, 0.6f, 0.2f), Enamel = new(new(44, 50, 70), Grain.None, 1, 0, 0.6f),
        Brass = Material.Brass, Steel = Material.Steel, Wood = Material.Oak,
        Glass = new(new(176, 226, 222), Grain.None, 1, 0, 0.8f),
        Fair = new(new(244, 190, 164), Grain.None), Tan = new(new(208, 146, 104), Grain.None),
        Brown = new(new(178, 118, 82), Grain.None),
        Ochre = new(new(206, 142, 70), Grain.Cloth), Red = new(new(174, 42, 48), Grain.Cloth, 1.6f),
            Tweed = new(new(112, 104, 100), Grain.Cloth, 1.4f),
        Waistcoat = new(new(150, 58, 46), Grain.Cloth), Uniform = new(new(62, 84, 148), Grain.Cloth),
        Wire = new(new(196, 150, 70), Grain.Metal, 1, 0.4f, 0.3f);
}
