using Kestova.Drawings;
using Kestova.Drawings.Figures;

// Fills a folder with one kind of the pictures that the app shows: KIND FOLDER
var (folder, now) = (args[1], DateTime.UtcNow);
Directory.CreateDirectory(folder);
switch (args[0])
{
    case "things": Things.Draw("Things", folder); break;
    case "places": Catalogue.PaintAll(folder); break;
    case "figures": Bakery.Fill(folder); break;
}
// What changes while they are made is made again the next time.
var all = Path.Combine(folder, "all");
File.WriteAllText(all, "");
File.SetLastWriteTimeUtc(all, now);
