Console.WriteLine("Kinetra");
