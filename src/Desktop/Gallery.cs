/*
 * Gives a sky-coloured cover with one orange rocket button on it.
 */
using static Kestova.Engine.Make;
namespace Kestova.Desktop;
static class Gallery { public const int Pages = 6; public static Node Build(int page = 0) => Cover("gallery", Color.Sky, TextButton("b","你好",0,0,400,120,Color.Orange, null, "🚀")); }
