using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

}
