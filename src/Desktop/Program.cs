System.Console.WriteLine("Kestova");
