global using AtticFinds = BrindleCove.Content.Kit.Finds;
global using CastPuppets = BrindleCove.Content.Kit.Puppets;
global using KitchenFinds = BrindleCove.Content.Kit.Finds;
global using PlayFinds = BrindleCove.Content.Kit.Finds;
global using StudyFinds = BrindleCove.Content.Kit.Finds;
global using TravelFinds = BrindleCove.Content.Kit.Finds;
global using WardrobeFinds = BrindleCove.Content.Kit.Finds;
global using WorkshopFinds = BrindleCove.Content.Kit.Finds;

namespace BrindleCove.Content.Kit;

// Words that levels still use while their files are moved. See the new ones in the README.
public static class Biscuit
{
    public static Sculpture EmptyBasket => Dog.EmptyBasket;

    public static Sculpture InHisBasket(bool isAwake = false) => Dog.Biscuit.InBasket(isAwake);
}

public static class MachineDrawing
{
    public static void Draw(this Sculpture machine, Painter p, float x, float y, float height,
        Footing footing = Footing.Standing) => p.Put(machine, x, y, height, footing);
}
