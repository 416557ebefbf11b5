using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;


