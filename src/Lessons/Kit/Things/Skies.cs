using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static partial class Kit
{
}
